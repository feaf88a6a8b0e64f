import { useTexts } from '@/core/i18n/useTexts'
import { useSegment } from '../shared/segment'
import { AMEND_OPTIONS_CODES } from './depositRules'
import './texts'

/** The second wording speaks of profit in place of interest. */
export function useAmendOptions() {
  const text = useTexts('codes.casa.deposits.amendDeposit.options')
  const { isIslamic } = useSegment()
  return AMEND_OPTIONS_CODES.map((value: string, at) => ({
    value,
    label: text(`${isIslamic ? 'benefitArabic' : 'benefit'}${at + 1}`),
  }))
}
