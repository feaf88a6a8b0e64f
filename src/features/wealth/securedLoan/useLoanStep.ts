import { useUserSegment } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { THEMES } from '@/themes/segments'
import { useExit } from '../bundle/useExit'

const STEPS = ['keyFacts', 'terms', 'learn', 'risks', 'penalInterest', 'security'] as const

/** The larger facility is for conventional private banking alone. The wealth back end has a shorter name for it. */
const privateSegments: string[] = [THEMES.CONVENTIONALPRIVATE, 'CONV_PVT']
export const useIsPrivate = () => privateSegments.includes(useUserSegment().userSegments)

/** The header of a step. */
export function useLoanStep(step: (typeof STEPS)[number]) {
  const w = useTexts('codes.wealthOnboarding.investment.securedLoan')
  return {
    ...useExit('learnTheRisks'),
    title: w('securedLoanfacility'),
    progress: (STEPS.indexOf(step) + 1) / STEPS.length,
  }
}
