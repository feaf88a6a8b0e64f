import { act, renderHook } from '@testing-library/react-native'
import { useIsLoading } from './useIsLoading'

const idle = { loading: false, response: null, error: null }
const asked = { ...idle, loading: true }
const answered = { ...idle, response: {} }
const failed = { ...idle, error: {} }

const useQuestions = (questions: Parameters<typeof useIsLoading>) => useIsLoading(...questions)
const soon = () => act(() => void jest.advanceTimersByTime(1000))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a question that hangs on another one is awaited until that one has failed', () => {
  const { result, rerender } = renderHook(useQuestions, { initialProps: [idle, idle] })
  expect(result.current).toBe(true)
  rerender([asked, idle])
  soon()
  expect(result.current).toBe(true)
  rerender([answered, idle])
  expect(result.current).toBe(true)
  rerender([answered, asked])
  soon()
  expect(result.current).toBe(true)
  rerender([answered, answered])
  expect(result.current).toBe(false)
  rerender([failed, idle])
  soon()
  expect(result.current).toBe(false)
  rerender([asked, idle])
  expect(result.current).toBe(true)
})
