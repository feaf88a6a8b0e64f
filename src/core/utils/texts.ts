export const isString = (value: unknown): value is string => typeof value === 'string'

/** A value as text. Null and undefined become an empty text. */
export const getString = (value: unknown) => (value === null || value === undefined ? '' : String(value))

export const capitalizeFirstLetter = (text: string | null | undefined) =>
  text ? text.charAt(0).toUpperCase() + text.slice(1) : ''

/** Capitalises each word: "UNITED ARAB emirates" becomes "United Arab Emirates". */
export const titleCasedString = (text: string | null | undefined) =>
  (text ?? '').toLowerCase().replace(/(^|[\s_(/-])(\p{L})/gu, (_, before, letter) => before + letter.toUpperCase())

/** The first letters of the first and the last word of a name, for an avatar. */
export function getInitials(name: string | null | undefined): string {
  const words = (name ?? '').trim().split(/\s+/)
  const initials = [words[0], words.length > 1 ? words.at(-1) : ''].map((word) => [...(word ?? '')][0] ?? '')
  // Keeps Arabic letters from joining into one word.
  return initials
    .filter(Boolean)
    .join(/\p{Script=Arabic}/u.test(initials[0] ?? '') ? '\u200c' : '')
    .toUpperCase()
}

/** One line of a text that customers share. Lines are joined without a separator. */
export const getColonFormattedString = (label: string, value: string | null | undefined) => `${label}: ${value ?? ''}\n`

/** Pads a count to two digits: "03". */
export const prefixZero = (count: number | string) => String(count).padStart(2, '0')

/** Masks the stored user name except for its first two characters and its last one. */
export const maskUsername = (name: string) =>
  name.length < 4 ? name.replace(/(?<=.)./g, '*') : name.replace(/(?<=..).(?=.)/g, '*')

const separators = /\D/g

/** An Emirates ID number has 15 digits and starts with the country's own number. */
export const emiratesIdRegex = /^784\d{12}$/

/** A document's number for display: an Emirates ID in groups, any other unchanged. */
export const documentNumber = (number?: string) =>
  number && emiratesIdRegex.test(number) ? formatEidNo(number) : number

/** Groups the digits of an Emirates ID number as on the card: 784-1990-1234567-1. */
export function formatEidNo(text = ''): string {
  const digits = text.replace(separators, '')
  return [digits.slice(0, 3), digits.slice(3, 7), digits.slice(7, 14), digits.slice(14, 15)].filter(Boolean).join('-')
}
