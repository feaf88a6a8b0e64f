import { useTranslation } from 'react-i18next'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { TextKey, Translate } from './textKeys'
import { THEMES } from '@/themes/segments'

const segmentsWithTexts = new Set<string>(Object.values(THEMES).filter((segment) => segment !== THEMES.CONVENTIONAL))

/**
 * A translate function that prefers the wording of the customer's segment. Each segment has a namespace with only those
 * texts that differ: `addTexts({ en, ar }, 'ISLAMIC')`.
 */
export function useSegmentBasedTranslation() {
  const { t } = useTranslation()
  const segment = useAppSelector((state) => state.app.setup.userSegments)
  return ((key: string, values?: Record<string, unknown>) => {
    // The caller's default must not replace a common text that the segment merely doesn't override.
    const own = segmentsWithTexts.has(segment) ? t(`${segment}:${key}`, { ...values, defaultValue: key }) : key
    return own === key ? t(key as TextKey, values) : own
  }) as Translate
}
