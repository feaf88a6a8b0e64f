import type { KeyboardTypeOptions } from 'react-native'

/** How a field takes in what is typed or pasted, and how it shows the value that came of it. */
export type TextFormat = {
  clean: (text: string) => string
  show: (value: string) => string
  keyboardType: KeyboardTypeOptions
}

const arabicDigits = /[\u0660-\u0669\u06F0-\u06F9]/g

/** Digits of an Arabic or Persian keyboard as the digits that the bank works with. */
export const toLatinDigits = (text: string) => text.replace(arabicDigits, (digit) => String(digit.charCodeAt(0) & 15))

/** Blanks and the invisible direction marks that come along when a number is pasted from a message. */
const blanks = /[\s\u200B-\u200F\u202A-\u202E\u2066-\u2069\uFEFF]/g

export const cleanNumber = (text: string) => toLatinDigits(text).replace(blanks, '').replace('٫', '.')

const digitsOf = (text: string) => toLatinDigits(text).replace(/\D/g, '')
const inFours = (value: string) => value.replace(/(.{4})(?=.)/g, '$1 ')

function cleanAmount(text: string) {
  const number = toLatinDigits(text)
    // Some keyboards offer only the comma or the Arabic mark between dirhams and fils.
    .replace(/[٫]|,$/g, '.')
    .replace(/[^\d.]/g, '')
  const [whole = '', ...fraction] = number.split('.')
  const units = whole.replace(/^0+(?=\d)/, '') || (fraction.length ? '0' : '')
  return fraction.length ? `${units}.${fraction.join('').slice(0, 2)}` : units
}

export const textFormats = {
  amount: {
    clean: cleanAmount,
    show: (value) => {
      const [whole = '', ...fraction] = value.split('.')
      return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.')
    },
    keyboardType: 'decimal-pad',
  },
  card: { clean: digitsOf, show: inFours, keyboardType: 'number-pad' },
  iban: {
    clean: (text) =>
      toLatinDigits(text)
        .toUpperCase()
        .replace(/[^A-Z\d]/g, ''),
    show: inFours,
    keyboardType: 'ascii-capable',
  },
  emiratesId: {
    clean: digitsOf,
    show: (value) =>
      [value.slice(0, 3), value.slice(3, 7), value.slice(7, 14), value.slice(14)].filter(Boolean).join('-'),
    keyboardType: 'number-pad',
  },
} satisfies Record<string, TextFormat>

export type TextFormatName = keyof typeof textFormats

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
