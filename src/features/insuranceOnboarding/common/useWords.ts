import { useTranslation } from 'react-i18next'
import { translate } from '@/core/i18n/texts'
import './texts'

export const baseKey = 'codes.insuranceOnboarding'

export type Words = (key: string, values?: Record<string, unknown>) => string

/** The texts of one section of the insurance texts, by the rest of their keys. */
export function useWords(section?: string): Words {
  const { t } = useTranslation()
  return (key, values) => t([baseKey, section, key].filter(Boolean).join('.'), values)
}

/** The insurer names its plans, covers and choices in English. Those that we know are shown in the app's language. */
export const termOf = (term = '') =>
  term && translate(`codes.insuranceOnboarding.terms.${term.replace(/[^A-Za-z0-9]+/g, '_')}`, { defaultValue: term })

export const termOptions = (terms: readonly string[]) => terms.map((value) => ({ value, label: termOf(value) }))
