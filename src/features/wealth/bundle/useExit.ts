import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import './texts'

/**
 * The props of a page's close control. It asks for confirmation with the texts of `section`, then opens the home page,
 * or before sign-in the welcome page. On a page without a way back (`isOnlyWayOut`) the back key does the same.
 */
export function useExit(section: 'initiateWealthJourney' | 'learnTheRisks', { isOnlyWayOut = false } = {}) {
  const w = useTexts(`codes.wealthOnboarding.bundlePreposition.${section}`)
  return {
    onBack: isOnlyWayOut ? (false as const) : undefined,
    onExit: () => backToDashboard(),
    exitTitle: w('closePopupTitle'),
    exitText: w('closePopupDesc'),
  }
}
