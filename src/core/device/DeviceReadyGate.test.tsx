import { act, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { setDeviceInfo } from './deviceActions'
import { getDeviceInfo } from './deviceInfo'
import { DeviceReadyGate } from './DeviceReadyGate'

jest.mock('./deviceInfo', () => ({ ...jest.requireActual('./deviceInfo'), getDeviceInfo: jest.fn() }))
jest.mock('./biometrics', () => ({ ...jest.requireActual('./biometrics'), getBiometricProfile: async () => ({}) }))

const Page = ({ device }: { device?: { deviceName?: string } }) => <Text>on {device?.deviceName}</Text>
const Gated = () => (
  <DeviceReadyGate>
    <Page />
  </DeviceReadyGate>
)

test.each([
  ['is loaded', { deviceName: 'Pocket' }],
  ['can’t be loaded', {}],
])('a page waits until the phone’s data %s', async (_, answer) => {
  jest.mocked(getDeviceInfo).mockResolvedValue(answer)
  renderScreen(Gated, { given: [setDeviceInfo({ deviceName: 'Pocket' })] })
  expect(screen.queryByText('on Pocket')).toBeNull()
  await act(async () => undefined)
  screen.getByText('on Pocket')
})
