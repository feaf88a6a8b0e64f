import { openPhoneWindow } from '@/core/platform/phoneWindow'
import { canGoBack } from './navigationService'
import { onceLeft } from './onceLeft'

let tell!: (state: string) => void
jest.mock('react-native', () => ({
  AppState: { addEventListener: (_event: string, listener: typeof tell) => void (tell = listener) },
}))
jest.mock('./staying', () => ({ isOrderAwaited: () => false }))
jest.mock('./navigationService', () => ({ canGoBack: jest.fn(() => false) }))

test('what may end the app waits until it is left with nothing begun', async () => {
  const change = jest.fn()
  onceLeft(() => change('older'))
  onceLeft(() => change('newer'))
  tell('active')
  jest.mocked(canGoBack).mockReturnValueOnce(true)
  tell('background')
  await openPhoneWindow(async () => tell('background'))
  expect(change).not.toHaveBeenCalled()
  tell('background')
  tell('background')
  expect(change.mock.calls).toEqual([['newer']])
})
