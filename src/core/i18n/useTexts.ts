import { useTranslation } from 'react-i18next'
import type { TextKey, TextsOf } from './textKeys'

/** The texts of one section, by the rest of their keys. */
export function useTexts<Section extends string>(section: Section): TextsOf<Section> {
  const { t } = useTranslation()
  return (key: string, values?: Record<string, unknown>) => t(`${section}.${key}` as TextKey, values)
}
