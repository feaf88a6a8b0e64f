import { act, renderHook } from '@testing-library/react-native'
import { useIsLoading } from './useIsLoading'

const idle = { loading: false, response: null, error: null }
const pending = { ...idle, loading: true }
const loaded = { ...idle, response: {} }
const failed = { ...idle, error: {} }

const useReads = (reads: Parameters<typeof useIsLoading>) => useIsLoading(...reads)
const waitASecond = () => act(() => void jest.advanceTimersByTime(1000))

beforeEach(() => jest.useFakeTimers())
afterEach(() => jest.useRealTimers())

test('a read that depends on another one counts as loading until that one has failed', () => {
  const { result, rerender } = renderHook(useReads, { initialProps: [idle, idle] })
  expect(result.current).toBe(true)
  rerender([pending, idle])
  waitASecond()
  expect(result.current).toBe(true)
  rerender([loaded, idle])
  expect(result.current).toBe(true)
  rerender([loaded, pending])
  waitASecond()
  expect(result.current).toBe(true)
  rerender([loaded, loaded])
  expect(result.current).toBe(false)
  rerender([failed, idle])
  waitASecond()
  expect(result.current).toBe(false)
  rerender([pending, idle])
  expect(result.current).toBe(true)
})
