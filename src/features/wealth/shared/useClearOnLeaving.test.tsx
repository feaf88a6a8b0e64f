import { renderHook } from '@testing-library/react-native'
import { useClearOnLeaving } from './useClearOnLeaving'

jest.mock('react-redux', () => ({ useDispatch: () => undefined }))

test('a journey that slides away leaves the state to the one that has opened meanwhile', async () => {
  const clear = jest.fn()
  const leaving = await renderHook(() => useClearOnLeaving(clear))
  const next = await renderHook(() => useClearOnLeaving(clear))
  await leaving.unmount()
  expect(clear).not.toHaveBeenCalled()
  await next.unmount()
  expect(clear).toHaveBeenCalledTimes(1)
})
