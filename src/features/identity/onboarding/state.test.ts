/*
 * Runs the onboarding reducer in a real store with the network call mocked, to pin down how
 * unusual responses end up in the state. It covers the verdict on a one-time code and the opening
 * of an account.
 */
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../../scripts/jest/startStore'
import { accountOnboardingReducer, efrOtp, erfOnBoardingDeliveryDetails } from './state'

jest.mock('@/core/network/makeNetworkCall')
/**
 * Answers one call only, so each test has to queue its own response. The body is wrapped in
 * `data`, as the network layer delivers it.
 */
const respond = (body: object) => jest.mocked(makeNetworkCall).mockResolvedValueOnce({ data: body } as never)

// An empty verdict passes, an explicit `false` is refused, and a response with no verdict at all
// is an error.
test.each([
  [{ data: { data: {}, appRefId: 'OZ1' } }, { validated: true, otpData: { appRefId: 'OZ1' } }],
  [{ status: 'VALIDATED', data: { data: { otpValid: true } } }, { validated: true }],
  [{ data: { data: { otpValid: false, numberOfRemainingAttempts: 2 } } }, { validated: false, isInvalidOTP: true }],
  [{ data: { appRefId: 'OZ1' } }, { validated: false, otpError: { errorCode: 'VALIDATION_ERROR' } }],
])('a code check with the response %j', async (body, state) => {
  respond(body)
  const { after } = startStore(accountOnboardingReducer)
  expect((await after(efrOtp.validation.request({ url: '' }))).otpGeneration).toMatchObject(state)
})

const details = {
  deliveryAddress: { flat: '12', building: 'Palm House', area: 'Al Barsha', emirate: 'DUBAI' },
  permanentAddress: undefined,
  udaFlag: true,
}

test('an account is open even if the response has no data', async () => {
  respond({ status: 'success' })
  const { after } = startStore(accountOnboardingReducer)
  expect((await after(erfOnBoardingDeliveryDetails.request(details))).erfDeliveryDetailsReducer.response).toEqual({})
})

// `toEqual` ignores undefined properties, so the first case also holds if the two flags are
// missing.
test.each([
  ['E_JOURNEY_NOT_ALLOWED_L3_CUSTOMER', undefined],
  ['SYSTEM_ERROR', true],
])('an account that fails with a broken server and %s may be open: %s', async (errorCode, isLost) => {
  // Both cases reject with `isLost: true`; only the error code decides whether the flag survives.
  jest.mocked(makeNetworkCall).mockRejectedValueOnce({ errorCode, isLost: true })
  const { after } = startStore(accountOnboardingReducer)
  expect((await after(erfOnBoardingDeliveryDetails.request(details))).erfDeliveryDetailsReducer.error).toEqual({
    errorCode,
    isLost,
    isUntraceable: isLost,
  })
})
