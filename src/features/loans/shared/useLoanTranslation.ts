import { useTranslation } from 'react-i18next'
import type { KeysOf, Translate } from '@/core/i18n/textKeys'
import { useAppSelector } from '@/core/state/useAppSelector'
import { isIslamic } from '@/core/utils/segments'
import type texts from '../en.json'
import '../texts'

const CONVENTIONAL = 'LOANS_CONVENTIONAL:'
const prefixes: Record<string, string> = { OZA: 'LOANS_OZA:', PBST: 'LOANS_PBST:', OZA_STL: 'LOANS_OZA_STL:' }

export type LoanKey = KeysOf<(typeof texts)['LOANS_CONVENTIONAL']>
/** The keys of a section. */
export type LoanKeyIn<Section extends string> = LoanKey extends infer Key
  ? Key extends `${Section}.${infer End}`
    ? End
    : never
  : never
export type LoanText = Translate<LoanKey> & {
  <Result>(key: string, options: { returnObjects: true }): Result
}

export function useIsIslamicSegment() {
  return { isIslamic: useAppSelector((state) => isIslamic(state.app.setup.userSegments ?? '')) }
}

/** Returns the texts for the customer's segment and journey, with the conventional ones as the fallback. */
export function useLoanTranslation() {
  const { i18n } = useTranslation()
  const segment = useIsIslamicSegment()
  const journeyType = useAppSelector((state) => state.loans.personalLoanJourney.shared.journeyType)
  const prefix = segment.isIslamic ? 'LOANS_ISLAMIC:' : (prefixes[journeyType] ?? CONVENTIONAL)
  return ((key: string, options?: Record<string, unknown>) =>
    i18n.t([prefix + key, CONVENTIONAL + key], { ...options })) as LoanText
}
