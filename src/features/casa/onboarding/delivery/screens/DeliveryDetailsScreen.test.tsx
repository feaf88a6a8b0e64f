import { act, fireEvent, screen } from '@testing-library/react-native'
import { Page } from '@/core/components'
import { goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { registerJourneys, journey, screen as declare } from '@/core/navigation/screens'
import { renderScreen } from '../../../../../../scripts/jest/renderScreen'
import { setEidDetails } from '../../customerRecord'
import DeliveryDetailsScreen from './DeliveryDetailsScreen'

const Before = () => <Page action={{ label: 'On', onPress: () => (navigate as (name: string) => void)('Delivery') }} />

test('another Emirates ID changes the name on the card and leaves the address', async () => {
  const { happens } = renderScreen(Before, {
    routes: [ROUTE_DASHBOARD],
    screens: { Delivery: DeliveryDetailsScreen },
    given: [setEidDetails({ identity_number: '784198400000011', name_front: 'Dana Barakat' })],
  })
  registerJourneys([journey('always', undefined, { Tested: declare(), Delivery: declare() })])
  const goOn = () => fireEvent.press(screen.getByText('On'))
  goOn()
  fireEvent.press(screen.getByLabelText('Emirate'))
  fireEvent.press(screen.getByText('Sharjah'))
  fireEvent.changeText(screen.getByLabelText('Name on your card'), 'Dana B')
  act(() => goBackToPreviousRoute())
  await happens(setEidDetails({ identity_number: '784198500000012', name_front: 'Rana Darwish' }))
  goOn()
  expect(screen.getByText('Sharjah')).toBeTruthy()
  expect(screen.getByDisplayValue('Rana Darwish')).toBeTruthy()

  fireEvent.press(screen.getByText('Continue'))
  expect(screen.getByText('Please accept the terms to continue.')).toBeTruthy()
})
