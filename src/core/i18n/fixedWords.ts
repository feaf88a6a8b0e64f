import type { PostProcessorModule } from 'i18next'

type Translator = { resolve: (keys: string | string[], options: object) => { res?: unknown } | undefined }

/** Set by every lookup, also by one without values. */
const lookupOptions = new Set(['lng', 'lngs', 'ns', 'keyPrefix', 'defaultValue'])
const MAX_TEXTS = 500

/** Maps a text that was shown with values to the same text without them. */
const textsWithoutValues = new Map<string, string>()

/** Whenever a text is shown with values, stores how it reads without them. */
export const fixedWords: PostProcessorModule = {
  type: 'postProcessor',
  name: 'fixedWords',
  process(shown: string, key, options: object, translator: Translator) {
    if (typeof shown !== 'string' || Object.keys(options).every((name) => lookupOptions.has(name))) return shown
    const text = translator.resolve(key, options)?.res
    if (typeof text !== 'string' || text === shown) return shown
    textsWithoutValues.delete(shown)
    textsWithoutValues.set(shown, text.replace(/\{\{.*?\}\}/g, ' '))
    if (textsWithoutValues.size > MAX_TEXTS) textsWithoutValues.delete(textsWithoutValues.keys().next().value!)
    return shown
  },
}

const AMOUNTS = /\b[A-Z]{3}\s[\d,.]+/g

/** Removes the amounts, names and numbers from a shown text. */
export const withoutValues = (shown: string) => (textsWithoutValues.get(shown) ?? shown).replace(AMOUNTS, ' ')
