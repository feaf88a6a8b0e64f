import type { Translate } from '@/core/i18n/textKeys'
import { titleCasedString } from '@/core/utils/texts'

/**
 * A word that the bank gives in English, such as a status or the name of a product: in the customer's language where it
 * is known, else without its capitals.
 */
export function bankWord(t: Translate, word?: string | null, otherwise?: string | null): string {
  const key = `products.bankWords.${word?.toUpperCase().replace(/\W+/g, '_')}`
  const text = t(key, { defaultValue: key })
  return text === key ? (otherwise ?? titleCasedString(word)) : text
}
