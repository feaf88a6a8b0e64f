import { RegEx } from '@/core/utils/validators'

const WHOLE_DIGITS = 12
const decimalNumber = new RegExp(RegEx.CHECK_VALID_DECIMAL_NUMBER)

/** Whether the text is neither an amount nor the start of one. An empty text and "12." are valid. */
export const checkInvalidAmount = (text: string) => !decimalNumber.test(text) || text === '.'

/** Groups the thousands of an amount, also of an incomplete one. */
export function showAmount(value: string) {
  const [whole = '', ...fraction] = value.split('.')
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.')
}

/** Splits a changed text into what stayed at its start, what was typed or pasted, and what stayed at its end. */
function splitEdit(before: string, text: string) {
  let start = 0
  while (start < text.length && text[start] === before[start]) start++
  let end = text.length
  while (end > start && before.slice(start).endsWith(text.slice(end - 1))) end--
  return [text.slice(0, start), text.slice(start, end), text.slice(end)] as const
}

const withoutCommas = (text: string) => text.replaceAll(',', '')

/**
 * Removes the currency from a pasted "AED 1,234.50" or "1.234,50 €". A minus sign stays, so that the amount is refused.
 */
const withoutCurrency = (text: string) =>
  text.replace(/^(?:\p{L}[\p{L}.]*|\p{Sc})(?=[\d-])|(?<=\d)(?:\p{L}[\p{L}.]+|\p{Sc})$/gu, '')

/** Some keyboards offer only a comma as the decimal separator, and some countries write one. */
const endsInDecimalComma = /^(?:\d*,\d{0,2}|0?,\d+|\d{1,3}(?:\.\d{3})+,\d{1,2})$/

/** Whether the phone's locale, and so its keyboard, has a decimal comma. */
export const writesComma = () => (0.5).toLocaleString().includes(',')

type TypedAmount = {
  value: string
  /** Decimals were dropped, because the currency has fewer. */
  surplus?: boolean
}

/**
 * Returns the value of an amount field that had shown `shown`, after a change to `text`, which has Latin digits and no
 * spaces. Only a typed or pasted comma can be a decimal one: the field's own commas separate thousands. Nothing is
 * rounded, and invalid input leaves the value unchanged. The point stays even without decimals: otherwise the next
 * digit would multiply the amount by ten.
 */
export function typeAmount(text: string, shown: string, decimals: number): TypedAmount {
  const before = withoutCommas(shown)
  const [start, typed, end] = splitEdit(shown, text)
  let number = withoutCurrency(withoutCommas(start) + typed + withoutCommas(end))
    .replace(/[٬']/g, '')
    .replaceAll('،', ',')
  // Without decimals, a typed comma can only be a thousands separator.
  const isDecimal = endsInDecimalComma.test(number) && (decimals > 0 || !number.endsWith(','))
  if (isDecimal) number = number.replaceAll('.', '').replace(/,(?=\d*$)/, '.')
  const [, digits, point = '', fraction = ''] = /^(\d*)(?:(\.)(\d*))?$/.exec(withoutCommas(number)) ?? []
  if (digits === undefined) return { value: before }

  // Leading zeros stay after a deletion: a customer who deletes the 1 of 1,000 wants to type another digit there.
  const whole = typed ? digits.replace(/^0+(?=\d)/, '') || (point && '0') : digits
  if (whole.length > WHOLE_DIGITS) return { value: before }
  if (fraction.length <= decimals) return { value: `${whole}${point}${fraction}`.replace(/^\.$/, '') }
  if (typed.length === 1) return { value: before, surplus: true }
  return { value: `${whole}${decimals ? point : ''}${fraction.slice(0, decimals)}`, surplus: true }
}
