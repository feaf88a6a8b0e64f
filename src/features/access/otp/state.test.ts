import type { UnknownAction } from 'redux'
import {
  generateOTPFailure,
  generateOTPSuccess,
  OTP_RESEND_COOLDOWN_SECONDS,
  otpReducer,
  triggerOTPDrivenAPIRequest,
  triggerOTPDrivenAPIRequestFailure,
  updateGenerationTimer,
  validateOTPFailure,
} from './state'

const after = (...actions: UnknownAction[]) => actions.reduce(otpReducer, otpReducer(undefined, { type: '' }))
const sent = generateOTPSuccess({ challengeToken: 'token', email: 'sara@example.com' })
const wrong = validateOTPFailure({ errorCode: 'CS-1023' })

test.each([
  ['CS-1023', ['isInvalidOTP', 'isNonOTPError'], 2],
  ['VERIFY_OTP_10020', ['isInvalidOTP'], 2],
  ['CS-1024', ['hasExpired', 'isNonOTPError'], 2],
  ['SYSTEM_ERROR', ['hasExpired'], 2],
  ['CS-1022', ['isLocked', 'isNonOTPError'], 2],
  ['VERIFY_OTP_10200', ['isLocked'], 0],
  ['VERIFY_OTP_10403', ['isLocked'], 0],
  ['VERIFY_OTP_USSM_102', ['isUserRelatedError'], 2],
  ['VERIFY_OTP_4003', [], 2],
  ['TN-4101', ['isNonOTPError'], 2],
  ['', ['isNonOTPError'], 2],
])('the refusal %s means %j', (errorCode, flags, attempts) => {
  const state = after(sent, triggerOTPDrivenAPIRequestFailure({ errorCode, loading: false }))
  const names = ['hasExpired', 'isInvalidOTP', 'isLocked', 'isNonOTPError', 'isUserRelatedError'] as const
  expect(names.filter((name) => state[name])).toEqual([...flags].sort())
  expect(state).toMatchObject({ otpVerificationAttemptsRemaining: attempts, otpError: { errorCode } })
  expect(state.otpError).not.toHaveProperty('loading')
})

test('requesting another code doesn’t reset the remaining tries, but a failure to send one does', () => {
  const state = after(sent, wrong, wrong, updateGenerationTimer(), sent)
  expect(state).toMatchObject({
    otpVerificationAttemptsRemaining: 1,
    challengeToken: 'token',
    email: 'sara@example.com',
  })
  expect(
    otpReducer(state, generateOTPFailure({ errorCode: 'GEN_OTP_USSM_104', minutesToUnblockUser: 30 })),
  ).toMatchObject({
    otpVerificationAttemptsRemaining: 3,
    otpMinutesLeftToUnblock: 30,
    timeLeftUntilOTPGenerationAllowed: OTP_RESEND_COOLDOWN_SECONDS,
    generated: false,
  })
})

test('the code itself is never kept', () => {
  const request = triggerOTPDrivenAPIRequest('/url', 'POST', { otp: '493817', challengeToken: 'token' })
  expect(JSON.stringify(after(sent, request))).not.toContain('493817')
})
