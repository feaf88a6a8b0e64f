import { renderHook } from '@testing-library/react-native'
import { useClearOnLeaving } from './useClearOnLeaving'

jest.mock('react-redux', () => ({ useDispatch: () => undefined }))

test('a closing journey doesn’t clear the state of one that has opened since', async () => {
  const clear = jest.fn()
  const leaving = await renderHook(() => useClearOnLeaving(clear))
  const next = await renderHook(() => useClearOnLeaving(clear))
  await leaving.unmount()
  expect(clear).not.toHaveBeenCalled()
  await next.unmount()
  expect(clear).toHaveBeenCalledTimes(1)
})
