import { isPlain } from './withoutNulls'

/** Matches names of text fields, but not counts such as `pageNumber`. */
const holdsText =
  /(?:^|[a-z])(?:[cC]urrency|Ccy|[sS]tatus|[sS]tate|[nN]ame|[dD]esc(?:ription)?|[tT]ype|Code|No|(?<!nstallments?|page)Number|[iI]ban|[tT]itle|[tT]ext|[bB]ranch|[rR]eference|[sS]egments?|[cC]ountry|[mM]obile|[pP]hone|Box|Account|Cif|[pP]urpose|[rR]elationship)$/

/**
 * Matches names of amounts, rates and counts, but not `account` or `emirate`. Also those of codes that the app compares
 * with numbers.
 */
const holdsNumber =
  /(?<!sourceOf)(?:amount|amt|balance|limit|total|aed|usd|price|premium|fees?|charges?|cost|vat|salary|income|reward|funds|spent|settled|outstanding|contribution|excess|(?<!i)rate|percent|points|(?<!ac)count|length|entries|days|term|tenor|tenure|weight|helpers|installmentsNumber|m(?:in|ax)(?:imum)?Value|osLoan|utilizationOS|(?:question|answer|claim)Id|^order|popUp)$|^daysTo/i

/** Excludes texts with leading zeros, and numbers that would lose digits. */
const isNumber = /^-?(?:0|[1-9]\d{0,14})(?:\.\d+)?$/

/**
 * Some back ends return account numbers and codes as JSON numbers, or amounts and counts as strings. Converts such
 * fields of a response by their names.
 */
export function withFieldTypes<Value>(value: Value, name = ''): Value {
  if (typeof value === 'number' && holdsText.test(name)) return String(value) as Value
  if (typeof value === 'string' && isNumber.test(value) && holdsNumber.test(name)) return Number(value) as Value
  if (Array.isArray(value)) return value.map((entry) => withFieldTypes(entry)) as Value
  if (!isPlain(value)) return value
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, withFieldTypes(field, key)])) as Value
}
