import { useTranslation } from 'react-i18next'
import type { TextKey, TextsOf } from './textKeys'

/** The texts of one section, by the rest of their keys. */
export function useTexts<Section extends string>(section: Section): TextsOf<Section> {
  const { t } = useTranslation()
  return (key: string, values?: Record<string, unknown>) => t(`${section}.${key}` as TextKey, values)
}

/** Makes the hook of a journey whose sections lie in one: `const useCouponTexts = textsWithin('rewards.coupons')`. */
export const textsWithin =
  <Whole extends string>(whole: Whole) =>
  <Section extends string = ''>(section?: Section) =>
    useTexts((section ? `${whole}.${section}` : whole) as Section extends '' ? Whole : `${Whole}.${Section}`)
