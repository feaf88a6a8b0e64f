import type { Translate } from '@/core/i18n/textKeys'
import { titleCasedString } from '@/core/utils/texts'

/**
 * Translates a word that the bank sends in English, such as a status or a product name. If there is no translation, it
 * returns the word without its capitals.
 */
export function bankWord(t: Translate, word?: string | null, otherwise?: string | null): string {
  const key = `products.bankWords.${word?.toUpperCase().replace(/\W+/g, '_')}`
  const text = t(key, { defaultValue: key })
  return text === key ? (otherwise ?? titleCasedString(word)) : text
}
