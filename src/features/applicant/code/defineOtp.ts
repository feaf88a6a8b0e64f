import type { UnknownAction } from 'redux'
import type { ClientType } from '@/core/network/clientType'
import { post } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { type ApiFailure, defineAction } from '@/core/state/requestState'
import { isRecord } from '@/core/utils/records'
import { checking, countDown, unsentCode } from '@/features/access/otp/state'

/** The URL to post to. The other fields are the body. */
export type OtpRequest = { url: string; [field: string]: unknown }
export type OtpVerdict = { otpValid?: boolean; numberOfRemainingAttempts?: number }
type Body<Data> = { status?: string; data?: Data }

const initial = {
  ...unsentCode,
  otpData: {} as object,
  generatedOtpData: {} as object,
  /** The code with which the bank refused the application itself instead of checking the one-time password. */
  isNonOTPError: '',
}
export type ApplicantOtpState = typeof initial

// The back ends use the same codes, some with the prefix "E_".
const isAny = (code: string, ...codes: string[]) => codes.includes(code.replace(/^E_/, ''))
const VERDICTS = ['INVALID_OTP', 'EXPIRED_OTP', 'MAX_LIMIT_OTP_ATTEMPT_EXCEEDED']
const TECHNICAL_FAILURES = ['VALIDATION_ERROR', 'INTERNAL_SERVER_ERROR', 'SYSTEM_ERROR', 'INVALID_REQUEST']

const hasSucceeded = ({ status = 'success' }: Body<unknown>) => status === 'success'

/** Moves the error code and the counts to the top level, wherever the back end has put them. */
function flatten(failure: ApiFailure, otherwise: string): ApiFailure & { errorCode: string } {
  const all: ApiFailure = { ...failure, ...(isRecord(failure.data) && failure.data) }
  return { ...all, errorCode: all.errorId || all.errorCode || otherwise }
}

function afterFailedSending(failure: ApiFailure): ApplicantOtpState {
  const otpError = flatten(failure, 'GENERATION_ERROR')
  const code = otpError.errorCode
  return {
    ...initial,
    otpError,
    otpMinutesLeftToUnblock: Number(otpError.minutesToUnblockUser ?? 0),
    isLocked: isAny(code, 'MAX_LIMIT_OTP_REGENERATE_EXCEEDED', 'OTP_REGENERATION_NOT_ALLOWED'),
    isInvalidRequest: isAny(code, 'INVALID_REQUEST'),
    failedToSendOTPToUser: isAny(code, 'INTERNAL_SERVER_ERROR', 'SYSTEM_ERROR', 'GENERATION_ERROR'),
  }
}

function afterFailedCheck(state: ApplicantOtpState, failure: ApiFailure, endsOn: string[]): ApplicantOtpState {
  const otpError = flatten(failure, 'VALIDATION_ERROR')
  const code = otpError.errorCode
  // A failure without a count, such as a lost connection, doesn't use up an attempt.
  const { numberOfRemainingAttempts = state.otpVerificationAttemptsRemaining } = otpError
  return {
    ...state,
    otpError,
    validatingOTP: false,
    otpVerificationAttemptsRemaining: Number(numberOfRemainingAttempts),
    isLocked: isAny(code, 'MAX_LIMIT_OTP_ATTEMPT_EXCEEDED'),
    isInvalidOTP: isAny(code, 'INVALID_OTP'),
    hasExpired: isAny(code, 'EXPIRED_OTP'),
    isNonOTPError: isAny(code, ...VERDICTS, ...TECHNICAL_FAILURES) && !endsOn.includes(code) ? '' : code,
  }
}

type Definition<Response> = {
  /** The names of the two requests and the types of the three plain actions. */
  generate: string
  validate: string
  reset: string
  resetTimer: string
  updateTimer: string
  client: ClientType
  /** Technical failures of a check after which this back end allows no retry. */
  endsOn?: string[]
  /** Returns the verdict from the `data` of a check. By default it is `data` itself. */
  verdictOf?: (data?: Response) => OtpVerdict | undefined
  /** For a back end whose `status` doesn't describe the code. */
  isSuccess?: (body: Body<unknown>) => boolean
}

/** Defines the requests, actions and reducer that verify an applicant's mobile number or email address. */
export function defineOtp<Response extends object = OtpVerdict>(definition: Definition<Response>) {
  const { client, endsOn = [], isSuccess = hasSucceeded } = definition
  const { verdictOf = (data): OtpVerdict | undefined => data } = definition
  const call = ({ url, ...body }: OtpRequest) => post(url, body)

  const generation = defineRead<OtpRequest, object>(definition.generate, call, {
    client,
    response: (body: Body<object>) => {
      if (isSuccess(body)) return body
      throw flatten({ message: 'OTP Generation failed', ...body.data }, 'GENERATION_ERROR')
    },
  })
  const validation = defineRead<OtpRequest, Response>(definition.validate, call, {
    client,
    response: (body: Body<Response>) => {
      const { data } = body
      const verdict = isSuccess(body) ? verdictOf(data) : undefined
      if (verdict?.otpValid) return data ?? ({} as Response)
      const errorCode = verdict ? 'INVALID_OTP' : 'VALIDATION_ERROR'
      throw { errorCode, message: 'OTP Validation failed', ...(verdict ?? data) }
    },
  })
  const reset = defineAction(definition.reset)
  const resetTimer = defineAction(definition.resetTimer)
  const updateTimer = defineAction(definition.updateTimer)

  function reducer(state = initial, action: UnknownAction): ApplicantOtpState {
    if (generation.request.match(action)) return { ...initial, generatingOTP: true }
    if (generation.success.match(action))
      return { ...state, generatingOTP: false, generated: true, generatedOtpData: action.payload }
    if (generation.failure.match(action)) return afterFailedSending(action.payload)
    if (validation.request.match(action)) return { ...checking(state), isNonOTPError: '' }
    if (action.type === validation.success.type)
      return { ...state, validatingOTP: false, validated: true, otpData: action.payload as Response }
    if (validation.failure.match(action)) return afterFailedCheck(state, action.payload, endsOn)
    return reset.match(action) ? initial : countDown(state, action, { resetTimer, updateTimer })
  }

  return { generation, validation, reset, resetTimer, updateTimer, reducer }
}

export type ApplicantOtp<Response extends object> = ReturnType<typeof defineOtp<Response>>
