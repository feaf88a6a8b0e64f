import { toLatinDigits } from '@/core/components/forms/textFormats'

/**
 * Numbers from address books contain spaces, direction marks and Arabic or Persian digits, and a 0 that is only dialled
 * within the country.
 */
export const plainNumber = (number: string) =>
  toLatinDigits(number)
    .replace(/\(0\)/, '')
    .replace(/[^\d+]/g, '')

/** Keeps a number from left to right in Arabic, too. */
export const shownNumber = (number: string) => `\u2066${number}\u2069`
