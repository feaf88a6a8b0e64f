import i18next from 'i18next'
import { initReactI18next } from 'react-i18next'
import { buildConfig } from '@/core/config/buildConfig'
import { fixedWords } from './fixedWords'
import type { TextsOf, Translate } from './textKeys'
import './pluralRules'

export type Language = 'en' | 'ar'
type Texts = Record<string, unknown>

/** The settings that texts can contain, as {{NAME}}. */
const settingsInTexts = [
  ...(['INSURANCE_EMAIL', 'LENDING_EMAIL', 'SECURITIES_EMAIL', 'SECURITIES_PHONE', 'SWIFT_CODE'] as const),
  ...(['HELPER_DEATH_COVER', 'HELPER_MEDICAL_COVER', 'HELPER_REPATRIATION_COVER'] as const),
]
/** Splits "0 1.00%; 10,000 1.50%" into its rows, which texts contain by index: {{RATES_BRIO_SAVER.1.value}}. */
function rowsOf(table: string) {
  const rows = table.split('; ').map((row) => row.split(' '))
  const upTo = (next = '') => (Number(next.replaceAll(',', '')) - 1).toLocaleString('en')
  return rows.map(([from, value], at) => ({ from, upTo: upTo(rows[at + 1]?.[0]), value }))
}
const tables = Object.entries(buildConfig).filter(([key]) => /^RATES_|_CARD_LIMITS$/.test(key))

const defaultVariables = {
  ...Object.fromEntries(settingsInTexts.map((key) => [key, buildConfig[key]])),
  ...Object.fromEntries(tables.map(([key, table]) => [key, rowsOf(table)])),
  /** The app's own name in the current language. */
  get brand(): string {
    const name = buildConfig.APP_ID === 'OZA' ? 'oza' : 'velmora'
    return i18next.getResource(i18next.language, 'translation', `appNames.${name}`)
  },
}

/**
 * The text for a key that isn't found, which begins with its namespace: "translation:common.done". A `count` that the bank
 * has sent as text selects no plural form. If the count or the `defaultValue` is unknown, there is no text: the customer
 * must not read the key.
 */
function textNotFound(key: string, text?: string, values: Record<string, unknown> = {}) {
  const { count } = values
  if (text !== undefined) return text
  if (count && typeof count === 'string' && !Number.isNaN(Number(count)))
    return i18next.t(key, { ...values, count: Number(count) })
  return 'count' in values || 'defaultValue' in values ? '' : key.slice(key.indexOf(':') + 1)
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
    // The key of a section returns the section's `default` text.
    returnedObjectHandler: (key, section) => (section as { default?: string }).default ?? key,
    parseMissingKeyHandler: textNotFound,
    appendNamespaceToMissingKey: true,
    initAsync: false,
    // A journey's texts are added before its first screen is rendered, so nothing has to be rendered again.
    react: { useSuspense: false, bindI18nStore: '' },
  })

/** Adds the texts of a journey in both languages. Its `texts.ts` calls this when it is loaded. Existing texts stay. */
export function addTexts(texts: Record<Language, Texts>, namespace = 'translation') {
  for (const language of ['en', 'ar'] as const)
    i18next.addResourceBundle(language, namespace, texts[language], true, false)
}

/** The text of a dotted key in the current language, or the key itself if there is none. */
export const translate: Translate = (key: string, values?: Record<string, unknown>): string => i18next.t(key, values)

/** The same for one section. Components use `useTexts`, which renders them again after a change of language. */
export const textsIn =
  <Section extends string>(section: Section): TextsOf<Section> =>
  (key: string, values?: Record<string, unknown>) =>
    i18next.t(`${section}.${key}`, values)

export const changeLanguage = (language: Language) => i18next.changeLanguage(language)
export const currentLanguage = () => i18next.language as Language
export const isRightToLeft = (language: string = i18next.language) => language === 'ar'
