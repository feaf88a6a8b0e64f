import { applyMiddleware, legacy_createStore as createStore } from 'redux'
import createSagaMiddleware from 'redux-saga'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { generateOTPRequest, otpReducer, resetOTPData } from './state'
import { watchOTPWorkflow } from './workflow'

jest.mock('@/core/network/makeNetworkCall', () => ({ makeNetworkCall: jest.fn() }))

test('a code that arrives after its step was left is not taken for the next one', async () => {
  const saga = createSagaMiddleware()
  const store = createStore(otpReducer, applyMiddleware(saga))
  saga.run(watchOTPWorkflow)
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
