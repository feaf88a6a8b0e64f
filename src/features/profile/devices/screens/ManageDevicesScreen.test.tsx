import { screen } from '@testing-library/react-native'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { fetchRegisteredDevices } from '../state'
import ManageDevicesScreen from './ManageDevicesScreen'

test('a device without an id is shown, but can’t be removed', async () => {
  const { happens } = renderScreen(ManageDevicesScreen)
  await happens(fetchRegisteredDevices.success([{ deviceName: 'Tablet' }]))
  expect(screen.getByText('Tablet')).toBeTruthy()
  expect(screen.queryByLabelText('Remove Tablet')).toBeNull()
})
