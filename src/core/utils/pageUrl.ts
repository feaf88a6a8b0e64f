import { buildConfig, type PageKey } from '@/core/config/buildConfig'
import { currentLanguage } from '@/core/i18n/texts'

/** The URL of one of the bank's pages or documents in the current language. Some have one URL for both languages. */
export function pageUrl(key: PageKey) {
  const [english = '', arabic = english] = buildConfig[key].split(' ')
  return currentLanguage() === 'ar' ? arabic : english
}
