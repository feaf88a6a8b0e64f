import { act, screen } from '@testing-library/react-native'
import { navigate } from '@/core/navigation/navigationService'
import { ROUTE_DASHBOARD, ROUTE_SECURE_LOAN_FACILITY } from '@/core/navigation/routeNames'
import { selectSession } from '@/core/session/sessionActions'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { secureEligibility } from '../state'
import SecureLoanFacilityScreen from './SecureLoanFacilityScreen'

test.each([
  [{}, 'Proceed'],
  [{ isValid: false }, /^You do not meet/],
])('with the eligibility %j the page shows "%s"', async (eligibility, shown) => {
  const { happens } = renderScreen(() => null, {
    given: [selectSession({ restrictedActions: [] })],
    routes: [ROUTE_DASHBOARD],
    screens: { [ROUTE_SECURE_LOAN_FACILITY]: SecureLoanFacilityScreen },
  })
  await act(async () => navigate(ROUTE_SECURE_LOAN_FACILITY))
  await happens(secureEligibility.success(eligibility))
  expect(screen.getByText(shown)).toBeEnabled()
})

test('before sign-in the page only informs', () => {
  renderScreen(SecureLoanFacilityScreen)
  expect(screen.queryByText('Proceed')).toBeNull()
})
