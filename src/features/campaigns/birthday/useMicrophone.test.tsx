import { act, renderHook } from '@testing-library/react-native'
import { AppState } from 'react-native'
import { useMicrophone } from './useMicrophone'

let isOn = false
const mockStream = {
  start: async () => {
    await Promise.resolve()
    isOn = true
  },
  stop: () => {
    isOn = false
  },
}
jest.mock('expo-audio', () => ({
  useAudioStream: () => ({ stream: mockStream }),
  requestRecordingPermissionsAsync: async () => ({ granted: true }),
}))

test('the microphone is on only while the app is active and the candle is on the screen', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener')
  AppState.currentState = 'active'
  const { unmount } = renderHook(() => useMicrophone(() => undefined))
  const [, report] = listen.mock.lastCall!
  const change = (...states: (typeof AppState.currentState)[]) =>
    act(async () => {
      for (const state of states) {
        AppState.currentState = state
        report(state as never)
      }
    })
  await change()
  expect(isOn).toBe(true)
  await change('background')
  expect(isOn).toBe(false)
  await change('active')
  expect(isOn).toBe(true)
  // It is still starting when the app is left again.
  await change('background', 'active', 'background')
  expect(isOn).toBe(false)
  await change('active')
  unmount()
  expect(isOn).toBe(false)
})
