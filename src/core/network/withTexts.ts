import { isPlain } from './withoutNulls'

/** Counts that are called numbers are not meant. */
const holdsText =
  /(?:^|[a-z])(?:[cC]urrency|Ccy|[sS]tatus|[sS]tate|[nN]ame|[dD]esc(?:ription)?|[tT]ype|Code|No|(?<!nstallments?|page)Number|[iI]ban|[tT]itle|[tT]ext|[bB]ranch|[rR]eference|[sS]egments?|[cC]ountry|[mM]obile|[pP]hone|Box|Account|Cif|[pP]urpose|[rR]elationship)$/

/**
 * Some back ends write the number of an account or a code as a number, though it is a text: 4711 for "4711". Where
 * answers come in, fields that are named after such things become texts.
 */
export function withTexts<Value>(value: Value, name = ''): Value {
  if (typeof value === 'number') return (holdsText.test(name) ? String(value) : value) as Value
  if (Array.isArray(value)) return value.map((entry) => withTexts(entry)) as Value
  if (!isPlain(value)) return value
  return Object.fromEntries(Object.entries(value).map(([key, field]) => [key, withTexts(field, key)])) as Value
}
