/** Address books hold numbers with spaces, marks of direction and Arabic digits, and with a 0 that only counts at home. */
export const plainNumber = (number: string) =>
  number
    .replace(/\(0\)/, '')
    .replace(/[\u0660-\u0669]/g, (digit) => String(digit.charCodeAt(0) - 0x660))
    .replace(/[^\d+]/g, '')

/** In Arabic too a number runs from left to right. */
export const shownNumber = (number: string) => `\u2066${number}\u2069`
