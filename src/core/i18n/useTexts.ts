import { useTranslation } from 'react-i18next'
import type { TextKey, TextsOf, Values } from './textKeys'

/** The texts of one section, by the rest of their keys. `common` holds values for all of them. */
export function useTexts<Section extends string>(section: Section, common?: Values): TextsOf<Section> {
  const { t } = useTranslation()
  return (key: string, values?: Values) => t(`${section}.${key}` as TextKey, { ...common, ...values })
}
