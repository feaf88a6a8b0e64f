import { useUserSegment } from '@/core/components'
import { useTexts } from '@/core/i18n/useTexts'
import { THEMES } from '@/themes/segments'
import { useExit } from '../bundle/useExit'

const STEPS = ['keyFacts', 'terms', 'learn', 'risks', 'penalInterest', 'security'] as const

/**
 * Only conventional private banking gets the larger facility. The wealth back end uses a shorter name for this segment.
 */
const privateSegments: string[] = [THEMES.CONVENTIONALPRIVATE, 'CONV_PVT']
export const useIsPrivate = () => privateSegments.includes(useUserSegment().userSegments)

/** The header props of a step. */
export function useLoanStep(step: (typeof STEPS)[number]) {
  const w = useTexts('codes.wealthOnboarding.investment.securedLoan')
  return {
    ...useExit('learnTheRisks'),
    title: w('securedLoanfacility'),
    progress: (STEPS.indexOf(step) + 1) / STEPS.length,
  }
}
