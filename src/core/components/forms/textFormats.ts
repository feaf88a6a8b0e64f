import type { KeyboardTypeOptions } from 'react-native'
import { formatEidNo } from '@/core/utils/texts'
import { showAmount, typeAmount } from './amountText'

/** How a field takes in what is typed or pasted, and how it shows the value that came of it. */
export type TextFormat = {
  clean: (text: string, before?: string) => string
  show: (value: string) => string
  keyboardType: KeyboardTypeOptions
}

const arabicDigits = /[\u0660-\u0669\u06F0-\u06F9]/g

/** Digits of an Arabic or Persian keyboard as the digits that the bank works with. */
export const toLatinDigits = (text: string) => text.replace(arabicDigits, (digit) => String(digit.charCodeAt(0) & 15))

/** Blanks and the invisible direction marks that come along when a number is pasted from a message. */
const blanks = /[\s\u200B-\u200F\u202A-\u202E\u2066-\u2069\uFEFF]/g

export const cleanNumber = (text: string) => toLatinDigits(text).replace(blanks, '').replace('٫', '.')

/**
 * A mobile number without what the field shows before it already, and without the 0 of a call at home. Typed key by key
 * it loses its 971 with the ninth digit: no number of the UAE is so long and begins like that.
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
  /** An amount of a currency with a thousand parts, or of grams. */
  fineAmount: { clean: cleanAmount(3), show: showAmount, keyboardType: 'decimal-pad' },
  /** Whole dirhams, points, pieces. A last point stays, or the next digit would make ten times the number. */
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
  /** The nine digits of an airline's member. */
  frequentFlyer: {
    clean: (text) => digitsOf(text).slice(0, 9),
    show: (value) => value.replace(/(.{3})(?=.)/g, '$1 '),
    keyboardType: 'number-pad',
  },
  emiratesId: { clean: digitsOf, show: formatEidNo, keyboardType: 'number-pad' },
} satisfies Record<string, TextFormat>

export type TextFormatName = keyof typeof textFormats

/** How a field of that format shows a text, which may come in another one. */
export const showIn = (format: TextFormatName, text: string) =>
  textFormats[format].show(textFormats[format].clean(text))

const isSeparator = (character = '') => /[\s,/-]/.test(character)

/**
 * Where the cursor stands once the typed text shows in its format: behind it stay the same letters and digits.
 * After a deletion it steps over a separator, or the next press of the key would only ever delete that again.
 */
export function cursorInFormat(shown: string, behindCursor: string, deleting: boolean) {
  let left = [...behindCursor].filter((character) => !isSeparator(character)).length
  let at = shown.length
  while (left > 0 && at > 0) if (!isSeparator(shown[--at])) left--
  if (deleting) while (at > 0 && isSeparator(shown[at - 1])) at--
  return at
}
