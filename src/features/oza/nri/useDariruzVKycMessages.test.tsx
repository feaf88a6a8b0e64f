import { renderHook } from '@testing-library/react-native'
import { sessionExtend } from '@/features/access/session/workflow'
import { useDariruzVKycMessages } from './useDariruzVKycMessages'

const mockDispatch = jest.fn()
jest.mock('react-redux', () => ({ ...jest.requireActual('react-redux'), useDispatch: () => mockDispatch }))
jest.mock('@/core/navigation/leaveGuard', () => ({ useBlockLeaving: () => undefined }))

test('the session is extended once for every three minutes in which the page was active', () => {
  jest.useFakeTimers()
  const { handleMessageFromDariruz } = renderHook(useDariruzVKycMessages).result.current
  for (const message of ['1', '5', 'abc']) handleMessageFromDariruz(message)
  jest.advanceTimersByTime(180_000)
  expect(mockDispatch).not.toHaveBeenCalled()

  for (const message of ['4', '4']) handleMessageFromDariruz(message)
  jest.advanceTimersByTime(360_000)
  expect(mockDispatch.mock.calls).toEqual([[sessionExtend()]])
  jest.useRealTimers()
})
