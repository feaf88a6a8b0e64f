/**
 * Patterns that forms share, as texts. Some contain `min`, `max` and `splChars`, which `fillPattern` replaces with a
 * form's lengths and the other characters that it accepts.
 */
export const RegEx = {
  NUMERIC_ONLY: '^[0-9]+$',
  POSITIVE_NUMERIC_ONLY: '^(?=.*[1-9])[0-9]+$',
  NUMERIC_LIMIT: '^[0-9]{min,max}$',
  NUMERIC_LIMIT_SPL_CHARS: '^[0-9splChars]{min,max}$',
  ALPHABETS_ONLY: '^[A-Za-z]+$',
  ALPHABETS_ONLY_WITH_SPACE: '^[A-Za-z ]+$',
  ALPHABETS_SPL_CHARS_ONLY: '^[A-Za-zsplChars]+$',
  ALPHA_NUMERIC_ONLY: '^[A-Za-z0-9]+$',
  ALPHA_NUMERIC_TEXT: '^[A-Za-z0-9 ]*$',
  ALPHA_NUMERIC_LIMIT: '^[A-Za-z0-9]{min,max}$',
  ALPHA_NUMERIC_SPL_CHARS_ONLY: '^[A-Za-z0-9splChars]+$',
  ALPHA_NUMERIC_SPL_CHARS_LIMIT: '^[A-Za-z0-9splChars]{min,max}$',
  /** The number or name of a flat, but not just zeros. */
  VILA_FLAT_ALPHA_NUMERIC_ZERO_NOT_ONLY: '^(?!0+$)[A-Za-z0-9splChars]{min,max}$',
  UPPERCASE_ALPHA_NUMERIC_TEXT: '^[A-Z0-9]+$',
  /** An amount while it is typed: "12." is valid. */
  CHECK_VALID_DECIMAL_NUMBER: '^[0-9]*(\\.[0-9]{0,3})?$',
  /** Matches where the whole part of an amount gets its separators. */
  DECIMALS_VALUE_FORMAT: '(\\d)(?=(\\d{3})+(?!\\d)(?:\\.|$))',
  ARABIC_CHARS: '[\\u0600-\\u06FF\\u0750-\\u077F\\uFB50-\\uFDFF\\uFE70-\\uFEFF]',
  ARABIC_NAME: '^[\\u0621-\\u064A\\u0651 ]+$',
  REGEX_NICKNAME: '^[A-Za-z0-9\u0621-\u0669 @#/-]+$',
  EMAIL:
    '^(?:[^\\s<>()[\\]\\\\.,;:@"]+(?:\\.[^\\s<>()[\\]\\\\.,;:@"]+)*|"[^"]+")@(?:\\[\\d{1,3}(?:\\.\\d{1,3}){3}\\]|(?:[A-Za-z0-9-]+\\.)+[A-Za-z]{2,})$',
  /** A mobile number from a contact, with or without the country code. */
  UAE_NUMBER: '^(?:(?:\\+|00)?971|0)?5[0-9]{8}$',
  UAE_MOBILE_NUMBER: '^0?5[0-9]{8}$',
  DOB: '^(0[1-9]|[12][0-9]|3[01])/(0[1-9]|1[0-2])/(19|20)[0-9]{2}$',
  /** An account number or a customer number. */
  ACC_CIF: '^[0-9]{6,12}$',
  SWIFT_CODE: '^[A-Za-z]{6}[A-Za-z0-9]{2}([A-Za-z0-9]{3})?$',
  PROFILE_ADDRESS: "^[A-Za-z0-9 .,'#/&()-]+$",
  ADDRESS_SPECIAL_CHARACTERS: "^[A-Za-z0-9 .,'#/&()-]*$",
  CRM_ADDRESS_VALIDATION: "^[A-Za-z0-9 .,'#/&()-]+$",
  EQUAL_TO_ONLY: '=',
  AMPERSAND_ONLY: '&',
  UTF_SPACES_ONLY: '%20|\\+|\\u00A0',
} as const

/** Builds the regular expression of a pattern. The characters in `splChars` are escaped. */
export function fillPattern(
  pattern: string,
  { splChars = '', min = 0, max = '' }: { splChars?: string; min?: number | string; max?: number | string } = {},
): RegExp {
  const characters = splChars.replace(/[\\\]^-]/g, '\\$&')
  return new RegExp(
    pattern
      .replace('splChars', () => characters)
      .replace('{min,max}', () => (max === '' ? `{${min},}` : `{${min},${max}}`)),
  )
}

const countryFirst = (iban: string) => iban.slice(4) + iban.slice(0, 4)

/** Whether an account number is an IBAN, by its format and its check digits. */
export function isIBan(text: string | null | undefined): boolean {
  const iban = (text ?? '').replaceAll(' ', '').toUpperCase()
  if (!/^[A-Z]{2}\d{2}[A-Z0-9]{11,30}$/.test(iban)) return false
  const digits = countryFirst(iban).replace(/[A-Z]/g, (letter) => String(letter.charCodeAt(0) - 55))
  return BigInt(digits) % 97n === 1n
}

/** The nine digits of a UAE mobile number, without the leading 0 and the country code. */
const emiratesMobileNoRegex = /^5[025648][1-9][0-9]{6}$/
export const isValidMobileNo = (text: string) => emiratesMobileNoRegex.test(text)

const emailRegex = new RegExp(RegEx.EMAIL)
export const isValidEmail = (text: string) => emailRegex.test(text)

const dateOfBirth = new RegExp(RegEx.DOB)
export const isValidDate = (text: string) => dateOfBirth.test(text)

/** Checks for the input of credential forms. */
export const Validator = {
  number: (text: string) => /^\d*$/.test(text),
  /** At least eight characters with a lower-case letter, a capital letter and a digit, and no space. */
  password: (text: string) => /^(?=.*[a-z])(?=.*[A-Z])(?=.*\d)\S{8,}$/.test(text),
}
