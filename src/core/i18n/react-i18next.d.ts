/** The library's own types would take minutes to check our texts. These only check the keys, which takes a second. */
declare module 'react-i18next' {
  import type { i18n, ThirdPartyModule } from 'i18next'
  import type { Translate } from '@/core/i18n/textKeys'

  export const initReactI18next: ThirdPartyModule
  export function useTranslation(): { t: Translate; i18n: i18n }
}
