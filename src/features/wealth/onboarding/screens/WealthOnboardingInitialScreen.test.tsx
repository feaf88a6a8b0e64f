/*
 * Checks that the first onboarding page skips the risk questions for a customer who already has a
 * rating, and that the button's label fits the page it leads to.
 */
import { fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION, ROUTE_WEALTH_ONBOARDING_CPRA } from '@/core/navigation/routeNames'
import { wealthOnboarding } from '@/features/products/holdings/state'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { onBoardStatus, session } from '../state'
import WealthOnboardingInitialScreen from './WealthOnboardingInitialScreen'

// The profile with R3 has no renewal date, so it counts as valid.
test.each([
  [{}, 'Let’s get started', ROUTE_WEALTH_ONBOARDING_CPRA],
  [{ riskRating: 'R3' }, 'Proceed', ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION],
])('with the risk profile %j, the button is "%s"', async (riskProfile, label, next) => {
  // The criteria include a classification, because without one the button would lead to the
  // classification page in both cases.
  const { happens } = renderScreen(WealthOnboardingInitialScreen, {
    params: { isNTB: false },
    given: [wealthOnboarding.success({ onboardable: true, clientClassification: 'ORDINARY' })],
    routes: [ROUTE_WEALTH_ONBOARDING_CPRA, ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION],
  })
  // The session comes first, as the page's content is behind the session gate.
  await happens(session.success({}))
  await happens(onBoardStatus.success({ riskProfile }))
  fireEvent.press(screen.getByText(label))
  expect(screen.getByText(next)).toBeTruthy()
})
