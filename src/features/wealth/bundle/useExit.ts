import { useTexts } from '@/core/i18n/useTexts'
import { backToDashboard } from '@/core/navigation/navigationService'
import './texts'

/**
 * A page's close control, which asks in the words of `section` and then leads home; before sign-in, to the welcome.
 * On a page with no way back (`isOnlyWayOut`) the back key asks the same.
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
