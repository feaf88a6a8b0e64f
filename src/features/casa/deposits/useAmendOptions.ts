import { useTexts } from '@/core/i18n/useTexts'
import { useSegment } from '../shared/segment'
import { AMEND_OPTIONS_CODES } from './depositRules'

/** The text keys of what happens at maturity. The second one of each pair speaks of profit instead of interest. */
const words = {
  PN: ['benefit1', 'benefitArabic1'],
  IY: ['benefit2', 'benefitArabic2'],
  PY: ['benefit3', 'benefitArabic3'],
} as const satisfies Record<(typeof AMEND_OPTIONS_CODES)[number], unknown>

export function useAmendOptions() {
  const text = useTexts('codes.casa.deposits.amendDeposit.options')
  const { isIslamic } = useSegment()
  return AMEND_OPTIONS_CODES.map((value) => ({ value: value as string, label: text(words[value][isIslamic ? 1 : 0]) }))
}
