import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../../scripts/jest/startStore'
import { generateOTPRequest, otpReducer, resetOTPData, validateOTPRequest } from './state'

jest.mock('@/core/network/makeNetworkCall', () => ({ makeNetworkCall: jest.fn() }))

test('a code that arrives after its step was left is not taken for the next one', async () => {
  const { store } = startStore(otpReducer)
  const token = (challengeToken: string) =>
    jest.mocked(makeNetworkCall).mockResolvedValueOnce({ data: { data: { challengeToken } } } as never)

  token('late')
  store.dispatch(generateOTPRequest('/generate'))
  store.dispatch(resetOTPData())
  await new Promise(setImmediate)
  expect(store.getState().generated).toBe(false)

  token('next')
  store.dispatch(generateOTPRequest('/generate', { amount: 5 }))
  await new Promise(setImmediate)
  expect(store.getState()).toMatchObject({ generated: true, challengeToken: 'next' })
  expect(makeNetworkCall).toHaveBeenLastCalledWith({ method: 'POST', url: '/generate', data: { amount: 5 } }, 0)
})

test.each([
  { status: 'error', data: { errorCode: 'CS-1023' } },
  { status: 'success', data: { errorCode: 'CS-1023' } },
])('a code that the bank refuses with HTTP status 200 is wrong: %j', async (refusal) => {
  jest.mocked(makeNetworkCall).mockResolvedValueOnce({ data: refusal } as never)
  expect(await startStore(otpReducer).after(validateOTPRequest('/verify', {}))).toMatchObject({
    validated: false,
    isInvalidOTP: true,
  })
})
