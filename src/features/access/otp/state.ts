import type { ReactElement, ReactNode } from 'react'
import type { UnknownAction } from 'redux'
import type { RouteName } from '@/core/navigation/screenProps'
import { post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type ApiFailure, defineAction } from '@/core/state/requestState'

/** How long a customer waits before another code may be asked for. */
export const OTP_RESEND_COOLDOWN_SECONDS = 60

export const OTPErrors = {
  MAX_ATTEMPTS_REGENERATE: 'MAX_LIMIT_OTP_REGENERATE_EXCEEDED',
  GENERATION_ERROR: 'GENERATION_ERROR',
  INVALID_OTP: 'CS-1023',
  FAILED_TO_SEND_OTP: 'CS-1019',
  LOCKED_OUT: 'CS-1022',
  EXPIRED_OTP: 'CS-1024',
  INVALID_REQUEST: 'INVALID_REQUEST',
  SYSTEM_ERROR: 'SYSTEM_ERROR',
  MAX_LIMIT_OTP_ATTEMPT_EXCEEDED: 'MAX_LIMIT_OTP_ATTEMPT_EXCEEDED',
  MAX_OTP_GENERATION_EXCEEDED: 'GEN_OTP_USSM_104',
} as const

/** What a request that carries a code answers when the code is the trouble. */
export const OTPDrivenAPIErrorCodes = {
  OTP_INVALID_SESSION_TOKEN: 'VERIFY_OTP_4003',
  OTP_VERIFICATION_FAILED: 'VERIFY_OTP_10020',
  OTP_VERIFICATION_FAILED_IAM: 'VERIFY_OTP_USSM_100',
  OTP_VERIFICATION_MAX_ATTEMPTS_EXCEEDED: 'VERIFY_OTP_10200',
  OTP_VERIFICATION_MAX_ATTEMPTS_REACHED: 'VERIFY_OTP_10403',
  OTP_USER_NOT_FOUND: 'VERIFY_OTP_USSM_101',
  OTP_USER_BLOCKED: 'VERIFY_OTP_USSM_102',
  OTP_USER_INACTIVE: 'VERIFY_OTP_USSM_103',
  SYSTEM_ERROR: 'SYSTEM_ERROR',
  VERIFY_OTP_FAILURE: 'VERIFY_OTP_FAILURE',
} as const

/**
 * What a journey hands to the one-time-password screens, as their route parameter `otpConfig`. After sign-in the
 * screen sends the journey's order with the code in it: journeys leave that to `useOrderWithCode`. Before sign-in, or
 * with neither order nor endpoint, it only has the code checked.
 */
export type OtpConfig = {
  header?: { headerText?: ReactNode; progress?: number; onExit?: () => void }
  /** Makes the action of the order, which goes in place of a call to `apiEndpointUrl`. */
  order?: () => UnknownAction
  apiEndpointUrl?: string
  /** POST when left out. */
  method?: string
  apiPayload?: object
  /** For a code whose message tells what it confirms (`getOtpMessagePayload`), or that goes to another number. */
  generateOtpEndpoint?: string
  generateOtpPayload?: object
  onSuccessHandler?(answer: unknown): void
  /** The request was refused for another reason than its code; the step has closed. The app tells when left out. */
  onErrorHandler?: ((error: ApiFailure) => void) | null
  /** The same when it may have gone through. */
  onLostHandler?: (error: ApiFailure) => void
  /** Where the journey ends for a customer without success; back to where he or she came from when left out. */
  routeOnTermination?: RouteName
  paramsOnTermination?: object
  /** The same, with a button of its own words. */
  journeyInitiator?: { route: RouteName; btnText: string }
  /** Shown while the request runs. */
  loadingComponent?: ReactElement
  /** No code is sent, and any is accepted. */
  isMock?: boolean
  onSuccessRoute?: RouteName
  onErrorRoute?: RouteName
}

export type Generation = { challengeToken?: string; email?: string } & Record<string, unknown>

export const resetOTPData = defineAction('RESET_OTP_DATA')
export const resetGenerationTimer = defineAction('RESET_OTP_GENERATION_TIMER')
export const updateGenerationTimer = defineAction('UPDATE_OTP_GENERATION_TIMER')

/** An answer that comes after the step was left is not taken for the next step's. */
const types = { clear: resetOTPData }

const generation = defineRead<{ url: string; generationPayload: object }, Generation | undefined>(
  'GENERATE_OTP',
  ({ url, generationPayload }) => post(url, generationPayload),
  { types, handleInlineError: true },
)
export const generateOTPRequest = (url: string, generationPayload: object = {}) =>
  generation.request({ url, generationPayload })
export const { success: generateOTPSuccess, failure: generateOTPFailure } = generation

export const validation = defineRead<{ url: string; verificationPayload: object }>(
  'VALIDATE_OTP',
  ({ url, verificationPayload }) => post(url, verificationPayload),
  { types },
)
export const validateOTPRequest = (url: string, verificationPayload: object) =>
  validation.request({ url, verificationPayload })
export const { success: validateOTPSuccess, failure: validateOTPFailure } = validation

const drivenRequest = defineOrder<{ url: string; method: string; requestBodyWithOTP: object }>(
  'TRIGGER_OTP_DRIVEN_API_REQUEST',
  ({ url, method, requestBodyWithOTP }) => ({ method, url, data: requestBodyWithOTP }),
  { types: { request: 'TRIGGER_OTP_DRIVEN_API_REQUEST' } },
)
export const triggerOTPDrivenAPIRequest = (url: string, method: string, requestBodyWithOTP: object) =>
  drivenRequest.request({ url, method, requestBodyWithOTP })
export const { success: triggerOTPDrivenAPIRequestSuccess, failure: triggerOTPDrivenAPIRequestFailure } = drivenRequest

/** A journey's own order has gone out with the code, and has been refused. */
export const orderSentWithCode = defineAction('OTP_ORDER_SENT')
export const orderRefusedWithCode = defineAction<ApiFailure>('OTP_ORDER_REFUSED')

/** What is known of a code, a customer's or an applicant's, before it has been sent. */
export const unsentCode = {
  otpError: null as ApiFailure | null,
  otpMinutesLeftToUnblock: 0,
  otpVerificationAttemptsRemaining: 3,
  generatingOTP: false,
  generated: false,
  validatingOTP: false,
  validated: false,
  isLocked: false,
  isInvalidOTP: false,
  /** The code is too old, or the bank failed while it checked. */
  hasExpired: false,
  failedToSendOTPToUser: false,
  isInvalidRequest: false,
  timeLeftUntilOTPGenerationAllowed: OTP_RESEND_COOLDOWN_SECONDS,
}
export type CodeState = typeof unsentCode

const initial = {
  ...unsentCode,
  /** The last answer: of the sending, the check or the journey's own request. */
  otpData: {} as unknown,
  /** Goes back to the bank with the code. */
  challengeToken: '',
  isNonOTPError: false,
  isUserRelatedError: false,
  /** Where the code went, when not to a phone. */
  email: '',
}
export type OtpState = typeof initial

const drivenCodes: readonly string[] = Object.values(OTPDrivenAPIErrorCodes)

/** What the code of a failure says about the customer's code. */
function meaningOf(errorCode: string) {
  const isOneOf = (...codes: string[]) => codes.includes(errorCode)
  const { LOCKED_OUT, INVALID_OTP, EXPIRED_OTP } = OTPErrors
  const driven = OTPDrivenAPIErrorCodes
  const isExhausted = isOneOf(
    driven.OTP_VERIFICATION_MAX_ATTEMPTS_EXCEEDED,
    driven.OTP_VERIFICATION_MAX_ATTEMPTS_REACHED,
  )
  return {
    isExhausted,
    isLocked: isExhausted || errorCode === LOCKED_OUT,
    isInvalidOTP: isOneOf(
      INVALID_OTP,
      driven.OTP_VERIFICATION_FAILED,
      driven.OTP_VERIFICATION_FAILED_IAM,
      driven.VERIFY_OTP_FAILURE,
    ),
    hasExpired: isOneOf(EXPIRED_OTP, driven.SYSTEM_ERROR),
    isUserRelatedError: isOneOf(driven.OTP_USER_NOT_FOUND, driven.OTP_USER_BLOCKED, driven.OTP_USER_INACTIVE),
    isNonOTPError: !drivenCodes.includes(errorCode),
  }
}

/** Whether the step deals with a failure itself. */
export function isAboutCode({ errorCode }: ApiFailure) {
  const { isNonOTPError, isInvalidOTP, isLocked, hasExpired } = meaningOf(errorCode ?? '')
  return !isNonOTPError || isInvalidOTP || isLocked || hasExpired
}

/** A code is on its way to be checked: what was said of the last one no longer holds. */
export function checking<State extends CodeState>(state: State): State {
  const cleared = { validated: false, isLocked: false, isInvalidOTP: false, hasExpired: false }
  return { ...state, ...cleared, otpError: null, otpData: {}, validatingOTP: true }
}

const accept = (state: OtpState, { payload }: { payload: unknown }): OtpState => ({
  ...state,
  validatingOTP: false,
  otpData: payload,
  validated: true,
})

function refuse(state: OtpState, { payload }: { payload: ApiFailure }): OtpState {
  const { loading: _loading, ...otpError } = payload
  const { isExhausted, ...flags } = meaningOf(payload.errorCode ?? '')
  return {
    ...state,
    ...flags,
    otpError,
    otpData: {},
    validatingOTP: false,
    otpVerificationAttemptsRemaining: isExhausted ? 0 : state.otpVerificationAttemptsRemaining - 1,
  }
}

function failToSend({ payload }: { payload: ApiFailure }): OtpState {
  const { errorCode = '', minutesToUnblockUser } = payload
  const { FAILED_TO_SEND_OTP, GENERATION_ERROR, MAX_LIMIT_OTP_ATTEMPT_EXCEEDED } = OTPErrors
  const notSent: unknown[] = [FAILED_TO_SEND_OTP, GENERATION_ERROR, MAX_LIMIT_OTP_ATTEMPT_EXCEEDED]
  return {
    ...initial,
    otpError: payload,
    otpMinutesLeftToUnblock: Number(minutesToUnblockUser) || 0,
    isLocked: errorCode === OTPErrors.LOCKED_OUT,
    isInvalidRequest: errorCode === OTPErrors.INVALID_REQUEST,
    failedToSendOTPToUser: notSent.includes(errorCode),
  }
}

type Timer = Record<'resetTimer' | 'updateTimer', { type: string }>

/** The wait until another code may be asked for. */
export function countDown<State extends CodeState>(state: State, { type }: UnknownAction, timer: Timer): State {
  const left = state.timeLeftUntilOTPGenerationAllowed
  if (type === timer.resetTimer.type)
    return { ...state, timeLeftUntilOTPGenerationAllowed: OTP_RESEND_COOLDOWN_SECONDS }
  return type === timer.updateTimer.type ? { ...state, timeLeftUntilOTPGenerationAllowed: left - 1 } : state
}

/** The one-time password that the customer is asked for, of whichever journey. */
export function otpReducer(state = initial, action: UnknownAction): OtpState {
  if (resetOTPData.match(action)) return initial
  if (generation.request.match(action)) return { ...state, generatingOTP: true, otpError: null, otpData: {} }
  if (generateOTPSuccess.match(action)) {
    const otpData = action.payload ?? {}
    const { challengeToken, email } = otpData
    const sent = { otpData, challengeToken: challengeToken ?? '', email: email ?? '' }
    return { ...state, ...sent, generatingOTP: false, generated: true }
  }
  if (generateOTPFailure.match(action)) return failToSend(action)
  if ([validation.request, drivenRequest.request, orderSentWithCode].some(({ type }) => type === action.type))
    return checking(state)
  if (orderRefusedWithCode.match(action)) return refuse(state, action)
  if (validateOTPSuccess.match(action) || triggerOTPDrivenAPIRequestSuccess.match(action)) return accept(state, action)
  if (validateOTPFailure.match(action) || triggerOTPDrivenAPIRequestFailure.match(action)) return refuse(state, action)
  return countDown(state, action, { resetTimer: resetGenerationTimer, updateTimer: updateGenerationTimer })
}
