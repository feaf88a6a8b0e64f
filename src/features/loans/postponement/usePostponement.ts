import { useState } from 'react'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type LoanKeyIn, useLoanTranslation } from '../shared/useLoanTranslation'
import type { Postponement } from './state'

/** The bank's answer on the instalment, which stays in sight while the screen closes, and the journey's texts. */
export function usePostponement() {
  const lt = useLoanTranslation()
  const held = useAppSelector((state) => state.loans.personalLoanJourney.postponement.postponementEligibility.response)
  const [answer] = useState<Postponement>(held?.data ?? {})
  return { answer, lt, of: (key: LoanKeyIn<'postPonement'>) => lt(`postPonement.${key}`) }
}
