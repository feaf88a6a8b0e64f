import * as bridge from './MFLBridge'
import { ClientType } from '@/core/network/clientType'
import { chooseChecks, setLivenessSecretKey, startLivenessCheck } from './liveness'

beforeEach(() => jest.useFakeTimers())
afterEach(() => {
  jest.restoreAllMocks()
  jest.useRealTimers()
})

function capture(code: string) {
  const onEnd = jest.fn()
  setLivenessSecretKey({ code, value: 'key' })
  const stop = startLivenessCheck(
    { livenessBaseURL: '', client: ClientType.EFR },
    { onInstruction: jest.fn(), onProcessing: jest.fn(), onEnd },
  )
  return { onEnd, stop }
}

test('a smile is never one of the checks', () => {
  expect(chooseChecks([{ code: 401 }, { code: 300 }])).toEqual([{ code: 300, cycle: 1, timeout: 25 }])
  expect(chooseChecks([{ code: 401 }])).toEqual([])
})

test.each([
  ['FACE_SEEN', expect.objectContaining({ imageHash: 'key', livenessChecks: [expect.any(Number)] })],
  ['NO_FACE', undefined],
])('a capture that ends with %s calls back once', async (code, payload) => {
  const { onEnd } = capture(code)
  await jest.runAllTimersAsync()
  expect(onEnd.mock.calls).toEqual([[payload]])
})

test('an SDK that can’t start fails the check', async () => {
  jest.spyOn(bridge.MFLBridge!, 'initializeSDK').mockRejectedValue(new Error('No licence'))
  const { onEnd } = capture('FACE_SEEN')
  await jest.runAllTimersAsync()
  expect(onEnd.mock.calls).toEqual([[undefined]])
})

test('a cancelled capture doesn’t call back', async () => {
  const { onEnd, stop } = capture('FACE_SEEN')
  stop()
  await jest.runAllTimersAsync()
  expect(onEnd).not.toHaveBeenCalled()
})
