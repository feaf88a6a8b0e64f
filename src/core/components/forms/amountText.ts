import { RegEx } from '@/core/utils/validators'

const WHOLE_DIGITS = 12
const decimalNumber = new RegExp(RegEx.CHECK_VALID_DECIMAL_NUMBER)

/** Whether a text is no amount, nor on its way to one: an empty text and "12." are still good. */
export const checkInvalidAmount = (text: string) => !decimalNumber.test(text) || text === '.'

/** An amount as far as it is typed, with its thousands grouped. */
export function showAmount(value: string) {
  const [whole = '', ...fraction] = value.split('.')
  return [whole.replace(/\B(?=(\d{3})+$)/g, ','), ...fraction].join('.')
}

/** Whether the text came of the other by deleting alone. */
function isLeftOf(text: string, other: string) {
  let at = 0
  for (const character of other) if (character === text[at]) at++
  return at === text.length
}

/** The number in a pasted "AED 1,234.50" or "1.234,50 €"; a sign stays, so that it is refused. */
const withoutWords = (text: string) =>
  text.replace(/^(?:\p{L}[\p{L}.]*|\p{Sc})(?=[\d-])|(?<=\d)(?:\p{L}[\p{L}.]+|\p{Sc})$/gu, '')

/** Some keyboards offer only a comma between dirhams and fils, and some countries write one. */
const endsInDecimalComma = /^(?:\d*|\d{1,3}(?:\.\d{3})+),\d{0,2}$|^[\d,]+,$/

/** Whether the phone's keyboards have a comma between dirhams and fils. */
const writesComma = () => (0.5).toLocaleString().includes(',')

/**
 * Reads a comma as it is typed: the field shows it as a point, until a third digit behind it tells that it parted
 * thousands. `sinceComma` is what the field shows since then.
 */
export function readTypedComma(text: string, shown: string, sinceComma: string) {
  if (/[,،]$/.test(text) && text.slice(0, -1) === shown) return { text, sinceComma: writesComma() ? '' : `${shown}.` }
  const follows = shown !== '' && shown === sinceComma
  if (follows && /\.\d{3}$/.test(text)) return { text: text.replace('.', ','), sinceComma: '' }
  return { text, sinceComma: follows ? text : '' }
}

type TypedAmount = {
  value: string
  /** Decimals were left out because the currency has no such parts. */
  surplus?: boolean
}

/**
 * What an amount field holds once its text, in Latin digits and without blanks, has changed. Nothing is rounded, and
 * what can't be taken leaves the field as it was. The point stays even where there are no decimals: without it the
 * next digit would make ten times the amount.
 */
export function typeAmount(text: string, before: string, decimals: number): TypedAmount {
  const isDeletion = isLeftOf(text, showAmount(before))
  let number = withoutWords(text).replace(/[٬']/g, '').replaceAll('،', ',')
  // Where there are no decimals, a comma that is typed can only part thousands.
  const isDecimal = endsInDecimalComma.test(number) && (decimals > 0 || !number.endsWith(','))
  if (!isDeletion && isDecimal) number = number.replaceAll('.', '').replace(/,(?=\d*$)/, '.')
  const [, digits, point = '', fraction = ''] = /^(\d*)(?:(\.)(\d*))?$/.exec(number.replaceAll(',', '')) ?? []
  if (digits === undefined) return { value: before }

  // Whoever deletes the 1 of 1,000 wants to type another digit there.
  const whole = isDeletion ? digits : digits.replace(/^0+(?=\d)/, '') || (point && '0')
  if (whole.length > WHOLE_DIGITS) return { value: before }
  if (fraction.length <= decimals || isDeletion) return { value: `${whole}${point}${fraction}`.replace(/^\.$/, '') }
  const isOneKey = text.length === showAmount(before).length + 1 && isLeftOf(showAmount(before), text)
  return { value: isOneKey ? before : `${whole}${decimals ? point : ''}${fraction.slice(0, decimals)}`, surplus: true }
}
