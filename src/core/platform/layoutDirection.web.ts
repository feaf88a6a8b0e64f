export const isLayoutRightToLeft = () => document.documentElement.dir === 'rtl'

/** Does nothing: after a reload, the page gets its direction from the stored language. */
export function setLayoutDirection(_rightToLeft: boolean) {}

export function setPageLanguage(language: string) {
  document.documentElement.lang = language
  document.documentElement.dir = language === 'ar' ? 'rtl' : 'ltr'
}
