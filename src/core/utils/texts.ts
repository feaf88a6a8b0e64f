export const isString = (value: unknown): value is string => typeof value === 'string'

/** A value as text; nothing gives an empty one. */
export const getString = (value: unknown) => (value === null || value === undefined ? '' : String(value))

export const capitalizeFirstLetter = (text: string | null | undefined) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : ''

/** Each word with a capital and the rest small: "UNITED ARAB emirates" becomes "United Arab Emirates". */
export const titleCasedString = (text: string | null | undefined) =>
  (text ?? '').toLowerCase().replace(/(^|[\s_(/-])(\p{L})/gu, (_, before, letter) => before + letter.toUpperCase())

/** The first letters of the first and the last word of a name, for an avatar. */
export function getInitials(name: string | null | undefined): string {
  const words = (name ?? '').trim().split(/\s+/)
  const initials = [words[0], words.length > 1 ? words.at(-1) : ''].map((word) => [...(word ?? '')][0] ?? '')
  // Arabic letters side by side would join into one word.
  return initials
    .filter(Boolean)
    .join(/\p{Script=Arabic}/u.test(initials[0] ?? '') ? '\u200c' : '')
    .toUpperCase()
}

/** One line of a text that customers send to others; lines are joined as they are. */
export const getColonFormattedString = (label: string, value: string | null | undefined) => `${label}: ${value ?? ''}\n`

/** A count with two digits: "03". */
export const prefixZero = (count: number | string) => String(count).padStart(2, '0')

/** The remembered user name with all but its first two and its last character hidden. */
export const maskUsername = (name: string) =>
  name.length < 4 ? name.replace(/(?<=.)./g, '*') : name.replace(/(?<=..).(?=.)/g, '*')

const separators = /\D/g

/** An Emirates ID number has 15 digits and starts with the country's own number. */
export const emiratesIdRegex = /^784\d{12}$/

/** A document's number as customers read it: an Emirates ID's in its groups, any other as it is. */
export const documentNumber = (number?: string) =>
  number && emiratesIdRegex.test(number) ? formatEidNo(number) : number

/** Lays the digits of an Emirates ID number into the groups that the card shows: 784-1990-1234567-1. */
export function formatEidNo(text: string): string {
  const digits = text.replace(separators, '')
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7, 14), digits.slice(14, 15)].filter(Boolean).join('-')
}
