import i18next from 'i18next'

/** Milliseconds between two searches of the page. */
const INTERVAL = 100

/** All texts on the page, including those for screen readers. */
const textsOnPage = () =>
  [...document.querySelectorAll('[aria-label], [placeholder]')]
    .map((element) => `${element.getAttribute('aria-label')} ${element.getAttribute('placeholder')}`)
    .concat(document.getElementById('root')?.textContent ?? '')
    .join(' ')

/**
 * Throws an error when the page shows a key instead of its text, which fails the browser journeys. A lookup alone is no
 * error: code may try a key and fall back to another text.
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
    const texts = missing.size ? textsOnPage() : ''
    const shown = [...missing].find((key) => texts.includes(key))
    if (!shown) return
    missing.delete(shown)
    throw new Error(`The page shows ${shown}, which has no text.`)
  }, INTERVAL)
}
