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

export type Selection = { start: number; end: number }

/**
 * Splits a changed text into what stayed at its start, what was typed or pasted, and what stayed at its end. After a
 * deletion the middle part is empty. `selected` is the text that the change has replaced, if any was selected.
 */
export function splitEdit(before: string, text: string, selected: Selection = { start: before.length, end: 0 }) {
  let start = 0
  while (start < selected.start && start < text.length && text[start] === before[start]) start++
  let end = text.length
  const rest = before.slice(Math.max(start, selected.end))
  while (end > start && rest.endsWith(text.slice(end - 1))) end--
  return [text.slice(0, start), text.slice(start, end), text.slice(end)] as const
}

const withoutCommas = (text: string) => text.replaceAll(',', '')

/**
 * Removes the currency from a pasted "AED 1,234.50" or "1.234,50 €". Other words stay, so that "5 million" is refused,
 * and so does a minus sign.
 */
const withoutCurrency = (text: string) =>
  text.replace(
    /^(?:\p{L}[\p{L}.]*|\p{Sc})(?=[\d-])|(?<=\d)(?:[A-Z]{3}|Dhs?\.?|dirhams?|درهم|\p{L}\.\p{L}\.?|\p{Sc})$/gu,
    '',
  )

/**
 * Some keyboards offer only a comma as the decimal separator, and some countries write one, with points between the
 * thousands. With three digits behind it, a comma separates thousands, unless the digits before it aren't grouped.
 */
const usesDecimalComma = /^(?:\d*,\d{0,2}|(?:0|\d{4,})?,\d+|\d{1,3}(?:\.\d{3})+,\d{1,2}|\d{1,3}(?:\.\d{3}){2,})$/

/**
 * Returns the value of an amount that is typed or pasted as `text`, with Latin digits and without spaces. Nothing is
 * rounded or cut: if it isn't an amount of the currency, the value stays as it was `before`. The point stays even
 * without decimals: otherwise the next digit would multiply the amount by ten.
 */
export function readAmount(text: string, decimals: number, before = withoutCommas(text)) {
  let number = withoutCurrency(text).replace(/[٬']/g, '').replaceAll('،', ',')
  if (usesDecimalComma.test(number)) number = number.replaceAll('.', '').replace(',', '.')
  if (!decimals && !before.includes('.')) number = number.replace(/(?<=\d)\.00$/, '')
  number = withoutCommas(number)
  const [, digits, point = '', fraction = ''] = /^(\d*)(?:(\.)(\d*))?$/.exec(number) ?? []
  const [, typed] = splitEdit(before, number)
  // A deletion may leave too many decimals: the amount can be from before another currency was chosen.
  if (digits === undefined || (typed && fraction.length > decimals)) return before

  // Leading zeros stay after a deletion: a customer who deletes the 1 of 1,000 wants to type another digit there.
  const whole = typed ? digits.replace(/^0+(?=\d)/, '') || (point && '0') : digits
  return whole.length > WHOLE_DIGITS ? before : `${whole}${point}${fraction}`.replace(/^\.$/, '')
}

/**
 * Where the phone's language writes a decimal comma, the typed comma and point have each other's meaning. If the
 * currency has three decimals, the point stays a decimal one: 12.345 dinars mustn't become a thousand times as much.
 */
const readKey = (key: string, decimals: number) => {
  const writesComma = (0.5).toLocaleString().includes(',')
  return writesComma ? ({ ',': '.', '.': decimals < 3 ? ',' : '.' }[key] ?? key) : key
}

/** An amount field after a change. */
export type TypedAmount = {
  value: string
  /** The phone's text. It may still be there when the next key is pressed, instead of the formatted value. */
  text: string
  /** The amount with the separators that the customer has typed, and without the field's own commas. */
  typed: string
}

/**
 * Reads a change of an amount field that had shown `shown`. A comma typed at the end is a decimal one, until a third
 * digit after it shows that it separates thousands.
 */
export function changeAmount(
  text: string,
  shown: string,
  decimals: number,
  last?: TypedAmount,
  selected?: Selection,
): TypedAmount {
  const before = withoutCommas(shown)
  const known = last?.value === before ? last : { text: shown, typed: before }
  const hasPoint = before.includes('.')

  const readAs = (base: string) => {
    const [start, added, end] = splitEdit(base, text, selected)
    const removed = base.slice(start.length, base.length - end.length)
    const changes = added.length + removed.length
    // A second point or comma is ignored.
    if (hasPoint && /^[.,]$/.test(added) && !removed.includes('.')) return { typed: before, changes }
    const typed =
      start === base ? known.typed + readKey(added, decimals) : withoutCommas(start) + added + withoutCommas(end)
    return { typed, changes }
  }
  // Unless the key was added at its end, a decimal comma in the phone's text must not be taken for the field's own.
  const unformatted = text.startsWith(known.text) || !hasPoint ? known.text : known.text.replace(/,(?=\d*$)/, '.')
  const bases = selected ? [shown] : [shown, unformatted]
  const edits = bases.filter((base) => base !== text).map(readAs)
  const { typed } = edits.sort((one, other) => one.changes - other.changes)[0] ?? { typed: before }
  const value = readAmount(typed, decimals, before)
  // One or two digits after a comma may become thousands, even if they can't be decimals.
  const isIgnored = value === before && !/,\d\d?$/.test(typed)
  const hasComma = hasPoint && !known.typed.includes('.')
  return { value, text, typed: value && (isIgnored ? known.typed : hasComma ? typed.replace('.', ',') : typed) }
}
