import type { PostProcessorModule } from 'i18next'

type Translator = { resolve: (keys: string | string[], options: object) => { res?: unknown } | undefined }

/** What every look-up names, values or none. */
const aside = new Set(['lng', 'lngs', 'ns', 'keyPrefix', 'defaultValue'])
const MOST = 500

/** Texts that were shown with values in them, with the words that are the same for all values. */
const words = new Map<string, string>()

/** Remembers the words of each text that is given values. */
export const fixedWords: PostProcessorModule = {
  type: 'postProcessor',
  name: 'fixedWords',
  process(shown: string, key, options: object, translator: Translator) {
    if (typeof shown !== 'string' || Object.keys(options).every((name) => aside.has(name))) return shown
    const text = translator.resolve(key, options)?.res
    if (typeof text !== 'string' || text === shown) return shown
    words.delete(shown)
    words.set(shown, text.replace(/\{\{.*?\}\}/g, ' '))
    if (words.size > MOST) words.delete(words.keys().next().value!)
    return shown
  },
}

const AMOUNTS = /\b[A-Z]{3}\s[\d,.]+/g

/** A shown text without the amounts, names and numbers that it was given. */
export const withoutValues = (shown: string) => (words.get(shown) ?? shown).replace(AMOUNTS, ' ')
