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

/** Whether `text` results from `other` by deleting characters. */
function resultsFromDeletion(text: string, other: string) {
  let at = 0
  for (const character of other) if (character === text[at]) at++
  return at === text.length
}

/**
 * Removes the currency from a pasted "AED 1,234.50" or "1.234,50 €". A minus sign stays, so that the amount is refused.
 */
const withoutCurrency = (text: string) =>
  text.replace(/^(?:\p{L}[\p{L}.]*|\p{Sc})(?=[\d-])|(?<=\d)(?:\p{L}[\p{L}.]+|\p{Sc})$/gu, '')

/** Some keyboards offer only a comma as the decimal separator, and some countries write one. */
const endsInDecimalComma = /^(?:\d*|\d{1,3}(?:\.\d{3})+),\d{0,2}$|^[\d,]+,$/

/** Whether the phone's locale, and so its keyboard, has a decimal comma. */
const writesComma = () => (0.5).toLocaleString().includes(',')

/**
 * Reads a typed comma as a decimal point, until a third digit after it shows that it was a thousands separator.
 * `sinceComma` is the field's text since the comma.
 */
export function readTypedComma(text: string, shown: string, sinceComma: string) {
  if (/[,،]$/.test(text) && text.slice(0, -1) === shown) return { text, sinceComma: writesComma() ? '' : `${shown}.` }
  const follows = shown !== '' && shown === sinceComma
  if (follows && /\.\d{3}$/.test(text)) return { text: text.replace('.', ','), sinceComma: '' }
  return { text, sinceComma: follows ? text : '' }
}

type TypedAmount = {
  value: string
  /** Decimals were dropped, because the currency has fewer. */
  surplus?: boolean
}

/**
 * Returns the value of an amount field after a change of its text, which has Latin digits and no spaces. Nothing is
 * rounded, and invalid input leaves the value unchanged. The point stays even without decimals: otherwise the next
 * digit would multiply the amount by ten.
 */
export function typeAmount(text: string, before: string, decimals: number): TypedAmount {
  const isDeletion = resultsFromDeletion(text, showAmount(before))
  let number = withoutCurrency(text).replace(/[٬']/g, '').replaceAll('،', ',')
  // Without decimals, a typed comma can only be a thousands separator.
  const isDecimal = endsInDecimalComma.test(number) && (decimals > 0 || !number.endsWith(','))
  if (!isDeletion && isDecimal) number = number.replaceAll('.', '').replace(/,(?=\d*$)/, '.')
  const [, digits, point = '', fraction = ''] = /^(\d*)(?:(\.)(\d*))?$/.exec(number.replaceAll(',', '')) ?? []
  if (digits === undefined) return { value: before }

  // Leading zeros stay after a deletion: a customer who deletes the 1 of 1,000 wants to type another digit there.
  const whole = isDeletion ? digits : digits.replace(/^0+(?=\d)/, '') || (point && '0')
  if (whole.length > WHOLE_DIGITS) return { value: before }
  if (fraction.length <= decimals || isDeletion) return { value: `${whole}${point}${fraction}`.replace(/^\.$/, '') }
  const isOneKey = text.length === showAmount(before).length + 1 && resultsFromDeletion(showAmount(before), text)
  return { value: isOneKey ? before : `${whole}${decimals ? point : ''}${fraction.slice(0, decimals)}`, surplus: true }
}
