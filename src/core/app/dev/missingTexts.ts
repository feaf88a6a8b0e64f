import i18next from 'i18next'

/** How long a screen may take to draw what it has asked for, in milliseconds. */
const DRAWN = 100

const isShown = (key: string) =>
  document.body.textContent.includes(key) || document.querySelector(`[aria-label*="${key}"], [placeholder*="${key}"]`)

/**
 * Makes it an error, and so fails a browser journey, when a key stands on the page in place of its text. Merely asking
 * for one is none: code may try a key and take other words when it has no text.
 */
export function watchMissingTexts() {
  if (typeof document === 'undefined') return
  const asked = new Set<string>()
  i18next.options.saveMissing = true
  i18next.options.missingKeyHandler = (_languages, _namespace, key, _text, _update, options) => {
    if (!/^[a-z][\w-]*(\.[\w-]+)+$/i.test(key) || options?.defaultValue !== undefined || asked.has(key)) return
    asked.add(key)
    setTimeout(() => {
      if (isShown(key)) throw new Error(`The page shows ${key}, which has no text.`)
      asked.delete(key)
    }, DRAWN)
  }
}
