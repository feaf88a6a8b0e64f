import type { Translate } from '@/core/utils/errorTexts'
import { titleCasedString } from '@/core/utils/texts'

/** A word that the bank gives in English capitals, such as a status: in the customer's language where it is known. */
export function bankWord(t: Translate, word = ''): string {
  const key = `products.bankWords.${word.toUpperCase().replace(/\W+/g, '_')}`
  const text = t(key)
  return text === key ? titleCasedString(word) : text
}
