import { type CodeState, OTPDrivenAPIErrorCodes, OTPErrors, type OtpState } from './state'

/** Why the customer can't enter a code any more. Also the section of the texts. */
type Ending = 'LOCKED' | 'EXPIRED' | 'NOT_SENT' | 'BLOCKED' | 'REFUSED'

const tooMany: unknown[] = [
  OTPErrors.LOCKED_OUT,
  OTPErrors.MAX_ATTEMPTS_REGENERATE,
  OTPErrors.MAX_LIMIT_OTP_ATTEMPT_EXCEEDED,
  OTPErrors.MAX_OTP_GENERATION_EXCEEDED,
]

/** The journey's request failed, but not because of the code. */
const isRequestRefused = ({ otpError, isNonOTPError, isInvalidOTP, isLocked, hasExpired }: OtpState) =>
  Boolean(otpError) && isNonOTPError && !isInvalidOTP && !isLocked && !hasExpired

export function endingOf(otp: OtpState): Ending | undefined {
  const { otpError } = otp
  if (!otpError || otp.generatingOTP || otp.validatingOTP) return undefined
  if (!otp.generated) {
    // The page shows how long to wait.
    if (otp.otpMinutesLeftToUnblock) return undefined
    return tooMany.includes(otpError.errorCode) ? 'LOCKED' : 'NOT_SENT'
  }
  if (otp.isUserRelatedError) return 'BLOCKED'
  if (otp.isLocked || otp.otpVerificationAttemptsRemaining <= 0) return 'LOCKED'
  if (otp.hasExpired || otpError.errorCode === OTPDrivenAPIErrorCodes.OTP_INVALID_SESSION_TOKEN) return 'EXPIRED'
  return isRequestRefused(otp) ? 'REFUSED' : undefined
}

/** The state of a code: being sent, being checked, awaited, blocked for some minutes, or finished. */
export type CodeStatus = 'SENDING' | 'CHECKING' | 'AWAITED' | 'HELD_BACK' | 'OVER'

export function statusOf(code: CodeState): CodeStatus {
  if (code.validatingOTP) return 'CHECKING'
  if (code.generatingOTP) return 'SENDING'
  if (!code.generated && code.otpError && code.otpMinutesLeftToUnblock) return 'HELD_BACK'
  const isOver =
    code.validated ||
    code.isLocked ||
    code.hasExpired ||
    code.failedToSendOTPToUser ||
    code.isInvalidRequest ||
    code.otpVerificationAttemptsRemaining <= 0
  return isOver ? 'OVER' : 'AWAITED'
}
