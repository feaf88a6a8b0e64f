import { buildConfig, type PageKey } from '@/core/config/buildConfig'
import { currentLanguage } from '@/core/i18n/texts'

/** The address of a page or document of the bank in the language that is shown; some have one for both. */
export function pageUrl(key: PageKey) {
  const [english = '', arabic = english] = buildConfig[key].split(' ')
  return currentLanguage() === 'ar' ? arabic : english
}
