import { useTranslation } from 'react-i18next'
import './texts'

export type Texts = (key: string, values?: Record<string, unknown>) => string

/** The texts of one section, by the ends of their keys. */
export function useTexts(section: string): Texts {
  const { t } = useTranslation()
  return (key, values) => t(`${section}.${key}`, values)
}
