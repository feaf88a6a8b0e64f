import { isPlain } from './withoutNulls'

/** Matches names of text fields, but not counts such as `pageNumber`. */
const holdsText =
  /(?:^|[a-z])(?:[cC]urrency|Ccy|[sS]tatus|[sS]tate|[nN]ame|[dD]esc(?:ription)?|[tT]ype|Code|No|(?<!nstallments?|page)Number|[iI]ban|[tT]itle|[tT]ext|[bB]ranch|[rR]eference|[sS]egments?|[cC]ountry|[mM]obile|[pP]hone|Box|Account|Cif|[pP]urpose|[rR]elationship)$/

/** Some back ends return account numbers and codes as JSON numbers. Converts such fields of a response to strings. */
export function withTexts<Value>(value: Value, name = ''): Value {
  if (typeof value === 'number') return (holdsText.test(name) ? String(value) : value) as Value
  if (Array.isArray(value)) return value.map((entry) => withTexts(entry)) as Value
  if (!isPlain(value)) return value
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, withTexts(field, key)])) as Value
}
