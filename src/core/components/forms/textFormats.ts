import type { KeyboardTypeOptions } from 'react-native'
import { formatEidNo } from '@/core/utils/texts'
import { readAmount, showAmount } from './amountText'

export type TextFormat = {
  /** Cleans typed or pasted text to the field's value. `shown` is the field's text before the change. */
  clean: (text: string, shown?: string) => string
  /** Formats the value for the field. */
  show: (value: string) => string
  keyboardType: KeyboardTypeOptions
  /** Replaces the `maxLength` of the field. */
  maxLength?: number
  /** Only for amounts, whose changes are read with `changeAmount`. */
  decimals?: number
}

const arabicDigits = /[\u0660-\u0669\u06F0-\u06F9]/g

/** Replaces Arabic and Persian digits by the Latin ones that the bank expects. */
export const toLatinDigits = (text: string) => text.replace(arabicDigits, (digit) => String(digit.charCodeAt(0) & 15))

/**
 * Replaces the curly quotes of an iPhone's keyboard, and the hyphens and spaces of websites that prevent a line break:
 * names, addresses and passwords accept only plain ones.
 */
export const withPlainMarks = (text: string) =>
  text
    .replace(/[‘’]/g, "'")
    .replace(/[“”]/g, '"')
    .replace(/[\u2010\u2011]/g, '-')
    .replaceAll('\u00a0', ' ')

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
  return prefix === '+971' ? own.replace(/^(971(?=\d{6}))?0*/, '') : own
}

export const digitsOf = (text: string) => toLatinDigits(text).replace(/\D/g, '')
const codeOf = (text: string) => toLatinDigits(text.toUpperCase()).replace(/[^A-Z\d]/g, '')

const inFours = (value: string) => value.replace(/(.{4})(?=.)/g, '$1 ')
const inThrees = (value: string) => value.replace(/(.{3})(?=.)/g, '$1 ')

const amountWith = (decimals: number) => ({
  clean: (text: string) => readAmount(cleanNumber(text), decimals),
  show: showAmount,
  decimals,
})

/** A whole amount, such as a pasted "1,250" or "AED 1250". */
const wholeDirhams = /,\d{3}$|\p{L}\W*\d+$/u

function cleanFils(text: string, shown = '') {
  const digits = digitsOf(text) + (wholeDirhams.test(toLatinDigits(text)) ? '00' : '')
  // When the 1 of 10.00 is deleted, the zeros behind it stay: the customer wants to type another digit there.
  return shown.endsWith(text) ? digits : digits.replace(/^0+/, '')
}
const showFils = (value: string) => value && showAmount(value.padStart(3, '0').replace(/..$/, '.$&'))

export const textFormats = {
  amount: { ...amountWith(2), keyboardType: 'decimal-pad' },
  /** For currencies with three decimals, and for grams. */
  fineAmount: { ...amountWith(3), keyboardType: 'decimal-pad' },
  /**
   * Whole dirhams, points or pieces. A trailing point stays, otherwise the next digit would multiply the number by ten.
   */
  whole: { ...amountWith(0), keyboardType: 'number-pad' },
  /** An amount in fils, whose digits are entered from the right: 1, 2, 3 becomes 1.23. */
  fils: { clean: cleanFils, show: showFils, keyboardType: 'number-pad', maxLength: 11 },
  card: { clean: digitsOf, show: inFours, keyboardType: 'number-pad' },
  iban: { clean: codeOf, show: inFours, keyboardType: 'ascii-capable' },
  /** Capitals and digits without groups. */
  code: { clean: codeOf, show: (value) => value, keyboardType: 'ascii-capable' },
  /** The same for the number of a deal, which may contain hyphens and slashes. */
  reference: {
    clean: (text: string) => cleanNumber(text.toUpperCase()),
    show: (value) => value,
    keyboardType: 'ascii-capable',
  },
  /** An airline membership number. */
  frequentFlyer: { clean: digitsOf, show: inThrees, keyboardType: 'number-pad', maxLength: 9 },
  emiratesId: { clean: digitsOf, show: formatEidNo, keyboardType: 'number-pad', maxLength: 15 },
} satisfies Record<string, TextFormat>

export type TextFormatName = keyof typeof textFormats

/** Formats a value, which may be formatted already. */
export const showIn = (format: TextFormatName, value: string) =>
  textFormats[format].show(textFormats[format].clean(value, value))

const isSeparator = (character = '') => /[\s,/-]/.test(character)

/**
 * Returns the cursor's position in the formatted text: the letters and digits behind it stay the same. After a deletion
 * it skips a separator, otherwise the next backspace would only delete that separator again.
 */
export function cursorInFormat(shown: string, behindCursor: string, deleting: boolean) {
  // The format may only have changed the typed characters themselves, e.g. to capitals.
  if (!deleting && shown.endsWith(behindCursor)) return shown.length - behindCursor.length
  let left = [...behindCursor].filter((character) => !isSeparator(character)).length
  let at = shown.length
  while (left > 0 && at > 0) if (!isSeparator(shown[--at])) left--
  if (deleting) while (at > 0 && (isSeparator(shown[at - 1]) || shown[at - 1] === '.')) at--
  return at
}
