import { AppState } from 'react-native'
import { openPhoneWindow } from '@/core/platform/phoneWindow'
import { isWindowOpen } from '@/core/platform/windows'
import { canGoBack } from './navigationService'
import { onNextBackground } from './onNextBackground'

jest.mock('react-native', () => ({ AppState: { addEventListener: jest.fn() } }))
jest.mock('@/core/platform/windows', () => ({ isWindowOpen: jest.fn(() => false) }))
jest.mock('./staying', () => ({ isOrderAwaited: () => false }))
jest.mock('./navigationService', () => ({ canGoBack: jest.fn(() => false) }))

test('what may end the app waits until it is left with nothing begun', async () => {
  const tell = jest.mocked(AppState.addEventListener).mock.calls[0]![1]
  const change = jest.fn()
  onNextBackground(() => change('older'))
  onNextBackground(() => change('newer'))
  tell('active')
  jest.mocked(canGoBack).mockReturnValueOnce(true)
  tell('background')
  jest.mocked(isWindowOpen).mockReturnValueOnce(true)
  tell('background')
  await openPhoneWindow(async () => tell('background'))
  expect(change).not.toHaveBeenCalled()
  tell('background')
  tell('background')
  expect(change.mock.calls).toEqual([['newer']])
})
