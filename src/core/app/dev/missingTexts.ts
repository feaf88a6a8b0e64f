import i18next from 'i18next'

/** How often the page is searched, in milliseconds. */
const EVERY = 100

/** All that the page says, to the eye and to a screen reader. */
const wordsOnPage = () =>
  [...document.querySelectorAll('[aria-label], [placeholder]')]
    .map((element) => `${element.getAttribute('aria-label')} ${element.getAttribute('placeholder')}`)
    .concat(document.getElementById('root')?.textContent ?? '')
    .join(' ')

/**
 * Makes it an error, and so fails a browser journey, when a key stands on the page in place of its text. Merely asking
 * for one is none: code may try a key and take other words when it has no text.
 */
export function watchMissingTexts() {
  if (typeof document === 'undefined') return
  const missing = new Set<string>()
  i18next.options.saveMissing = true
  i18next.options.missingKeyHandler = (_languages, _namespace, key, _text, _update, options) => {
    if (/^[a-z][\w-]*(\.[\w-]+)+$/i.test(key) && options?.defaultValue === undefined) missing.add(key)
  }
  i18next.options.saveMissingPlurals = false

  setInterval(() => {
    const words = missing.size ? wordsOnPage() : ''
    const shown = [...missing].find((key) => words.includes(key))
    if (!shown) return
    missing.delete(shown)
    throw new Error(`The page shows ${shown}, which has no text.`)
  }, EVERY)
}
