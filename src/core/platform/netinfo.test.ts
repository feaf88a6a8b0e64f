import NetInfo from '@react-native-community/netinfo'
import axios from 'axios'
import { onNetworkChange } from './netinfo'

jest.mock('@react-native-community/netinfo', () => ({ configure: jest.fn(), addEventListener: jest.fn() }))
jest.mock('axios')
jest.useFakeTimers()

test.each([
  ['in flight mode', ['none'], false, ['none']],
  ['that changes from Wi-Fi to mobile data', ['none', 'cellular'], false, ['cellular']],
  ['that had no network while the app was closed', ['none'], true, []],
])('a phone %s is reported offline only if it stays so', async (_, types, isReachable, reported) => {
  const listener = jest.fn()
  onNetworkChange(listener)
  jest.mocked(axios.head).mockImplementation(async () => (isReachable ? {} : Promise.reject()))
  const report = jest.mocked(NetInfo.addEventListener).mock.lastCall?.[0]
  for (const type of types) report?.({ type, isConnected: type !== 'none' } as never)
  await jest.advanceTimersByTimeAsync(2000)
  expect(listener.mock.calls.map(([{ type }]) => type)).toEqual(reported)
})
