import { AppState } from 'react-native'
import { openPhoneWindow } from '@/core/platform/phoneWindow'
import { isWindowOpen } from '@/core/platform/windows'
import { canGoBack } from './navigationService'
import { onNextBackground } from './onNextBackground'

jest.mock('react-native', () => ({ AppState: { addEventListener: jest.fn() } }))
jest.mock('@/core/platform/windows', () => ({ isWindowOpen: jest.fn(() => false) }))
jest.mock('./leaveGuard', () => ({ isScreenWaitingForOrder: () => false }))
jest.mock('./navigationService', () => ({ canGoBack: jest.fn(() => false) }))

test('calls back when the app is left with nothing open', async () => {
  const setAppState = jest.mocked(AppState.addEventListener).mock.calls[0]![1]
  const callback = jest.fn()
  onNextBackground(() => callback('older'))
  onNextBackground(() => callback('newer'))
  setAppState('active')
  jest.mocked(canGoBack).mockReturnValueOnce(true)
  setAppState('background')
  jest.mocked(isWindowOpen).mockReturnValueOnce(true)
  setAppState('background')
  await openPhoneWindow(async () => setAppState('background'))
  expect(callback).not.toHaveBeenCalled()
  setAppState('background')
  setAppState('background')
  expect(callback.mock.calls).toEqual([['newer']])
})
