import { fireEvent, screen } from '@testing-library/react-native'
import { ROUTE_POSTLOGIN_OTP } from '@/core/navigation/routeNames'
import { renderScreen } from '../../../../scripts/jest/renderScreen'
import EStatementSubscribeOrManageScreen from './screens/EStatementSubscribeOrManageScreen'
import EStatementSubscriptionFormScreen from './screens/EStatementSubscriptionFormScreen'
import { fetchSubscriptionDetails } from './state'

test.each([
  [{}, 'Your statements, without paper'],
  [{ frequency: 'QUARTERLY' }, 'Quarterly'],
])('for the subscription %j the page shows “%s”', async (subscription, words) => {
  const { happens } = renderScreen(EStatementSubscribeOrManageScreen)
  await happens(fetchSubscriptionDetails.success(subscription))
  expect(screen.getByText(words)).toBeTruthy()
})

test('a subscription needs the terms accepted, and then a code', async () => {
  renderScreen(EStatementSubscriptionFormScreen, { params: { formValues: {} }, routes: [ROUTE_POSTLOGIN_OTP] })
  fireEvent.press(screen.getByText('Confirm'))
  expect(await screen.findByText('Please accept the terms to continue')).toBeTruthy()
  fireEvent.press(screen.getByRole('checkbox'))
  fireEvent.press(screen.getByText('Confirm'))
  expect(await screen.findByText(ROUTE_POSTLOGIN_OTP)).toBeTruthy()
})
