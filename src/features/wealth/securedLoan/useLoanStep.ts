import { useUserSegment } from '@/core/components'
import { isPrivate } from '@/core/utils/segments'
import { useExit } from '../bundle/useExit'
import { useWealthTexts } from '../shared/useWealthTexts'
import './texts'

const STEPS = ['keyFacts', 'terms', 'learn', 'risks', 'penalInterest', 'security'] as const

export const useIsPrivate = () => isPrivate(useUserSegment().userSegments)

/** The header of a step. */
export function useLoanStep(step: (typeof STEPS)[number]) {
  const w = useWealthTexts('investment.securedLoan')
  return {
    ...useExit('learnTheRisks'),
    title: w('securedLoanfacility'),
    progress: (STEPS.indexOf(step) + 1) / STEPS.length,
  }
}
