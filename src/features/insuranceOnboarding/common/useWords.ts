import { useTranslation } from 'react-i18next'
import { translate } from '@/core/i18n/texts'
import { EMIRATES, Gender } from './constants'
import './texts'

export const baseKey = 'codes.insuranceOnboarding'

export type Words = (key: string, values?: Record<string, unknown>) => string

/** The texts whose keys begin with a prefix, by the rest of their keys. */
export function useWordsOf(prefix: string): Words {
  const { t } = useTranslation()
  return (key, values) => t(`${prefix}.${key}`, values)
}

/** The same for a section of the insurance texts. */
export const useWords = (section?: string) => useWordsOf(section ? `${baseKey}.${section}` : baseKey)

/** The insurer names its plans, covers and choices in English. Those that we know are shown in the app's language. */
export const termOf = (term = '') =>
  term && translate(`codes.insuranceOnboarding.terms.${term.replace(/[^A-Za-z0-9]+/g, '_')}`, { defaultValue: term })

export const termOptions = (terms: readonly string[]) => terms.map((value) => ({ value, label: termOf(value) }))

export const emiratesList = () => termOptions(EMIRATES)
export const genderList = () => termOptions(Object.values(Gender))
