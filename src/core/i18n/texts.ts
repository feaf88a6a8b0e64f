import i18next from 'i18next'
import { initReactI18next } from 'react-i18next'
import { buildConfig } from '@/core/config/buildConfig'
import { fixedWords } from './fixedWords'
import type { TextsOf, Translate } from './textKeys'
import './pluralRules'

export type Language = 'en' | 'ar'
type Texts = Record<string, unknown>

/** The settings that texts name between double braces. */
const settingsInTexts = [
  ...(['INSURANCE_EMAIL', 'LENDING_EMAIL', 'SECURITIES_EMAIL', 'SECURITIES_PHONE', 'SWIFT_CODE'] as const),
  ...(['HELPER_DEATH_COVER', 'HELPER_MEDICAL_COVER', 'HELPER_REPATRIATION_COVER'] as const),
]
/** The rows of "0 1.00%; 10,000 1.50%", which texts name one by one: {{RATES_BRIO_SAVER.1.value}}. */
function rowsOf(table: string) {
  const rows = table.split('; ').map((row) => row.split(' '))
  const upTo = (next = '') => (Number(next.replaceAll(',', '')) - 1).toLocaleString('en')
  return rows.map(([from, value], at) => ({ from, upTo: upTo(rows[at + 1]?.[0]), value }))
}
const tables = Object.entries(buildConfig).filter(([key]) => /^RATES_|_CARD_LIMITS$/.test(key))

const defaultVariables = {
  ...Object.fromEntries(settingsInTexts.map((key) => [key, buildConfig[key]])),
  ...Object.fromEntries(tables.map(([key, table]) => [key, rowsOf(table)])),
  /** The app's own name, in the language that is shown. */
  get brand(): string {
    const name = buildConfig.APP_ID === 'OZA' ? 'oza' : 'velmora'
    return i18next.getResource(i18next.language, 'translation', `appNames.${name}`)
  },
}

i18next
  .use(initReactI18next)
  .use(fixedWords)
  .init({
    postProcess: fixedWords.name,
    lng: 'en',
    fallbackLng: 'en',
    resources: { en: {}, ar: {} },
    interpolation: { escapeValue: false, defaultVariables },
    returnNull: false,
    // A key that names a whole section reads as the section's general text.
    returnedObjectHandler: (key, section) => (section as { default?: string }).default ?? key,
    initAsync: false,
    // A journey's texts are there before its first screen is drawn: adding them redraws nothing.
    react: { useSuspense: false, bindI18nStore: '' },
  })

/**
 * Adds the texts of a journey in both languages. Its `texts.ts` does this when it is loaded; a text that is
 * already there stays.
 */
export function addTexts(texts: Record<Language, Texts>, namespace = 'translation') {
  for (const language of ['en', 'ar'] as const)
    i18next.addResourceBundle(language, namespace, texts[language], true, false)
}

/** The text of a dotted key in the current language, or the key itself when it has none. */
export const translate: Translate = (key: string, values?: Record<string, unknown>): string => i18next.t(key, values)

/** The same for one section. Components take `useTexts`, which draws them anew in another language. */
export const textsIn =
  <Section extends string>(section: Section): TextsOf<Section> =>
  (key: string, values?: Record<string, unknown>) =>
    i18next.t(`${section}.${key}`, values)

export const changeLanguage = (language: Language) => i18next.changeLanguage(language)
export const currentLanguage = () => i18next.language as Language
export const isRightToLeft = (language: string = i18next.language) => language === 'ar'
