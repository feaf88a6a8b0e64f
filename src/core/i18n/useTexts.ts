import { useTranslation } from 'react-i18next'
import type { Translate } from '@/core/utils/errorTexts'

/** The texts of one section, by the rest of their keys. */
export function useTexts(section: string): Translate {
  const { t } = useTranslation()
  return (key, values) => t(`${section}.${key}`, values)
}
