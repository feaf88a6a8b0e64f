export const isLayoutRightToLeft = () => document.documentElement.dir === 'rtl'

/** The page takes its direction from the stored language when it is loaded again. */
export function setLayoutDirection(_rightToLeft: boolean) {}

export function setPageLanguage(language: string) {
  document.documentElement.lang = language
  document.documentElement.dir = language === 'ar' ? 'rtl' : 'ltr'
}
