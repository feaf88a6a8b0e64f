/**
 * Numbers from address books contain spaces, direction marks and Arabic digits, and a 0 that is only dialled within the
 * country.
 */
export const plainNumber = (number: string) =>
  number
    .replace(/\(0\)/, '')
    .replace(/[\u0660-\u0669]/g, (digit) => String(digit.charCodeAt(0) - 0x660))
    .replace(/[^\d+]/g, '')

/** Keeps a number from left to right in Arabic, too. */
export const shownNumber = (number: string) => `\u2066${number}\u2069`
