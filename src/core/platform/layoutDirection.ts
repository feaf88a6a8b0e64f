import { I18nManager } from 'react-native'

export const isLayoutRightToLeft = () => I18nManager.isRTL

/**
 * Takes effect at the next start. Left to right is also refused to the phone itself, which would turn the app round
 * again where the phone's own language is Arabic.
 */
export function setLayoutDirection(rightToLeft: boolean) {
  I18nManager.allowRTL(rightToLeft)
  I18nManager.forceRTL(rightToLeft)
}

/** A web page has a language and a direction of its own; a phone needs nothing. */
export function setPageLanguage(_language: string) {}
