import { screen } from '@testing-library/react-native'
import { selectSession } from '@/core/session/sessionActions'
import { clearWatchRegistrationStatus, setWatchRegistrationStatus } from '@/core/state/wristWatchState'
import { renderScreen } from '../../../../../scripts/jest/renderScreen'
import { fetchRegisteredDevices } from '../state'
import ManageDevicesScreen from './ManageDevicesScreen'

test('a device without an id is shown, but can’t be removed', async () => {
  const { happens } = renderScreen(ManageDevicesScreen)
  await happens(fetchRegisteredDevices.success([{ deviceName: 'Tablet' }]))
  expect(screen.getByText('Tablet')).toBeTruthy()
  expect(screen.queryByLabelText('Remove Tablet')).toBeNull()
})

test.each([
  ['forgotten when the bank’s list lacks it', [], 'me', true],
  ['kept while the bank lists it', [{ deviceId: 'w1' }], 'me', false],
  ['kept if it is another customer’s', [], 'other', false],
])('this phone’s watch is %s', async (_, devices, owner, isForgotten) => {
  const { happens, sent } = renderScreen(ManageDevicesScreen, {
    given: [
      selectSession({ hashedCif: 'me' }),
      setWatchRegistrationStatus({ watchRegistered: true, watchDeviceId: 'w1', owner }),
    ],
  })
  await happens(fetchRegisteredDevices.success(devices))
  expect(sent.some(clearWatchRegistrationStatus.match)).toBe(isForgotten)
})
