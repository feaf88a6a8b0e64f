/*
 * Checks how long a half-filled address is kept. Text typed into the address screen must survive
 * leaving it and coming back, and must be gone once clearAllData has been dispatched.
 */
import { act, fireEvent, screen } from '@testing-library/react-native'
import { Page } from '@/core/components'
import { goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import { registerJourneys, journey, screen as declare } from '@/core/navigation/screens'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { clearAllData } from '../state'
import HomePropertyAddressScreen from './HomePropertyAddressScreen'

/**
 * The cast lets navigate take 'Address', a route name that this test sets up for itself.
 */
const Before = () => <Page action={{ label: 'On', onPress: () => (navigate as (name: string) => void)('Address') }} />

test('the address is there again after a correction, and not for another home', async () => {
  const { happens } = renderScreen(Before, {
    routes: [ROUTE_DASHBOARD],
    screens: { Address: HomePropertyAddressScreen },
  })
  registerJourneys([journey('always', undefined, { Tested: declare(), Address: declare() })])
  const goOn = () => fireEvent.press(screen.getByText('On'))
  const back = () => act(() => goBackToPreviousRoute())
  goOn()
  fireEvent.changeText(screen.getByLabelText('Building or community'), 'Marina Heights')
  back()
  goOn()
  expect(screen.getByDisplayValue('Marina Heights')).toBeTruthy()
  back()
  await happens(clearAllData())
  goOn()
  // The data was cleared while the address screen was closed, so this visit has to start blank.
  // The query form returns null for a missing field, where getByDisplayValue would throw.
  expect(screen.queryByDisplayValue('Marina Heights')).toBeNull()
})
