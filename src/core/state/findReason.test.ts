import { defineRead } from './defineRequest'
import { findReason } from './findReason'

test('a refusal waits five seconds for its reason, not until the bank has answered', async () => {
  jest.useFakeTimers()
  const settled = jest.fn()
  const unanswered = (() => new Promise(() => {})) as never
  findReason(unanswered, defineRead('REASON', jest.fn()), undefined).then(settled)
  await jest.advanceTimersByTimeAsync(4999)
  expect(settled).not.toHaveBeenCalled()
  await jest.advanceTimersByTimeAsync(1)
  expect(settled).toHaveBeenCalledWith(null)
  jest.useRealTimers()
})
