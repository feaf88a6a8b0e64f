import type { KeyboardTypeOptions } from 'react-native'
import { formatEidNo } from '@/core/utils/texts'
import { showAmount, typeAmount } from './amountText'

/** Cleans typed or pasted text to the field's value, and formats that value for the field. */
export type TextFormat = {
  clean: (text: string, before?: string) => string
  show: (value: string) => string
  keyboardType: KeyboardTypeOptions
}

const arabicDigits = /[\u0660-\u0669\u06F0-\u06F9]/g

/** Replaces Arabic and Persian digits by the Latin ones that the bank expects. */
export const toLatinDigits = (text: string) => text.replace(arabicDigits, (digit) => String(digit.charCodeAt(0) & 15))

/** Spaces, and the invisible direction marks of a number that is pasted from a message. */
const blanks = /[\s\u200B-\u200F\u202A-\u202E\u2066-\u2069\uFEFF]/g

export const cleanNumber = (text: string) => toLatinDigits(text).replace(blanks, '').replace('٫', '.')

/**
 * Removes the country code that the field already shows, and the leading 0 of a national number. While the customer
 * types, 971 is removed with the ninth digit: no UAE number of that length starts with it.
 */
export function withoutPrefix(number: string, prefix: unknown) {
  if (typeof prefix !== 'string' || !prefix.startsWith('+')) return number
  const digits = number.replace(/[^\d+]/g, '')
  const rest = digits.replace(/^00/, '+')
  const own = rest.startsWith(prefix) ? rest.slice(prefix.length) : digits
  return prefix === '+971' ? own.replace(/^971(?=\d{6})|^0+/, '') : own
}

export const digitsOf = (text: string) => toLatinDigits(text).replace(/\D/g, '')
const inFours = (value: string) => value.replace(/(.{4})(?=.)/g, '$1 ')

const cleanAmount =
  (decimals: number) =>
  (text: string, before = '') =>
    typeAmount(cleanNumber(text), before, decimals).value

export const textFormats = {
  amount: { clean: cleanAmount(2), show: showAmount, keyboardType: 'decimal-pad' },
  /** For currencies with three decimals, and for grams. */
  fineAmount: { clean: cleanAmount(3), show: showAmount, keyboardType: 'decimal-pad' },
  /**
   * Whole dirhams, points or pieces. A trailing point stays, otherwise the next digit would multiply the number by ten.
   */
  whole: { clean: cleanAmount(0), show: showAmount, keyboardType: 'number-pad' },
  card: { clean: digitsOf, show: inFours, keyboardType: 'number-pad' },
  iban: {
    clean: (text) =>
      toLatinDigits(text)
        .toUpperCase()
        .replace(/[^A-Z\d]/g, ''),
    show: inFours,
    keyboardType: 'ascii-capable',
  },
  /** An airline membership number with nine digits. */
  frequentFlyer: {
    clean: (text) => digitsOf(text).slice(0, 9),
    show: (value) => value.replace(/(.{3})(?=.)/g, '$1 '),
    keyboardType: 'number-pad',
  },
  emiratesId: { clean: digitsOf, show: formatEidNo, keyboardType: 'number-pad' },
} satisfies Record<string, TextFormat>

export type TextFormatName = keyof typeof textFormats

/** Formats a text, which may have another format already. */
export const showIn = (format: TextFormatName, text: string) =>
  textFormats[format].show(textFormats[format].clean(text))

const isSeparator = (character = '') => /[\s,/-]/.test(character)

/**
 * Returns the cursor's position in the formatted text: the letters and digits behind it stay the same. After a deletion
 * it skips a separator, otherwise the next backspace would only delete that separator again.
 */
export function cursorInFormat(shown: string, behindCursor: string, deleting: boolean) {
  let left = [...behindCursor].filter((character) => !isSeparator(character)).length
  let at = shown.length
  while (left > 0 && at > 0) if (!isSeparator(shown[--at])) left--
  if (deleting) while (at > 0 && isSeparator(shown[at - 1])) at--
  return at
}
