import { I18nManager } from 'react-native'

export const isLayoutRightToLeft = () => I18nManager.isRTL

/**
 * Takes effect at the next start. For left to right, RTL must be disallowed, too: otherwise a phone that is set to
 * Arabic would still mirror the app.
 */
export function setLayoutDirection(rightToLeft: boolean) {
  I18nManager.allowRTL(rightToLeft)
  I18nManager.forceRTL(rightToLeft)
}

/** Only web pages have a language and a direction of their own. */
export function setPageLanguage(_language: string) {}
