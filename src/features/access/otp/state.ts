import type { ReactElement, ReactNode } from 'react'
import type { UnknownAction } from 'redux'
import type { RouteName } from '@/core/navigation/screenProps'
import { post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { saysNo } from '@/core/state/performRequest'
import { type ApiFailure, defineAction } from '@/core/state/requestState'

/** Seconds until another code can be requested. */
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

/** The codes with which a request is refused because of its one-time password. */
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
 * The route parameter `otpConfig` of the one-time-password screens. After sign-in the screen sends the journey's order
 * with the code in it; journeys use `useOrderWithCode` for that. Before sign-in, or with neither order nor endpoint,
 * the screen only checks the code.
 */
export type OtpConfig = {
  header?: { headerText?: ReactNode; progress?: number; onExit?: () => void }
  /** Creates the order's request action. Sent instead of a call to `apiEndpointUrl`. */
  order?: () => UnknownAction
  apiEndpointUrl?: string
  /** Defaults to POST. */
  method?: string
  apiPayload?: object
  /** For a code whose message names what it confirms (`getOtpMessagePayload`), or that is sent to another number. */
  generateOtpEndpoint?: string
  generateOtpPayload?: object
  onSuccessHandler?(response: unknown): void
  /**
   * Called after the step has closed, when the request was refused for a reason other than its code. Without it, the
   * app shows the error.
   */
  onErrorHandler?: ((error: ApiFailure) => void) | null
  /** The same for a request that may have been carried out. */
  onLostHandler?: (error: ApiFailure) => void
  /** Called for the refusals that `onErrorHandler` doesn't get: of the code, and after the session has ended. */
  onOtherRefusal?: () => void
  /** Where the journey ends without success. Defaults to the previous screen. */
  routeOnTermination?: RouteName
  paramsOnTermination?: object
  /** The same, with its own button text. */
  journeyInitiator?: { route: RouteName; btnText: string }
  /** Shown while the request runs. */
  loadingComponent?: ReactElement
  /** Sends no code and accepts any. */
  isMock?: boolean
  onSuccessRoute?: RouteName
  onErrorRoute?: RouteName
}

export type Generation = { challengeToken?: string; email?: string } & Record<string, unknown>

export const resetOTPData = defineAction('RESET_OTP_DATA')
export const resetGenerationTimer = defineAction('RESET_OTP_GENERATION_TIMER')
export const updateGenerationTimer = defineAction('UPDATE_OTP_GENERATION_TIMER')

/** Resetting the step cancels its requests, so that a late response doesn't reach the next step. */
const types = { clear: resetOTPData }

/** The bank may also refuse with HTTP status 200. `data` then contains the reason. */
function response<Data>({ status, data }: { status?: string; data?: Data & { errorCode?: string } }) {
  if (saysNo(status) || data?.errorCode) throw { errorCode: '', ...data }
  return data
}

const generation = defineRead<{ url: string; generationPayload: object }, Generation | undefined>(
  'GENERATE_OTP',
  ({ url, generationPayload }) => post(url, generationPayload),
  { types, response, handleInlineError: true },
)
export const generateOTPRequest = (url: string, generationPayload: object = {}) =>
  generation.request({ url, generationPayload })
export const { success: generateOTPSuccess, failure: generateOTPFailure } = generation

export const validation = defineRead<{ url: string; verificationPayload: object }>(
  'VALIDATE_OTP',
  ({ url, verificationPayload }) => post(url, verificationPayload),
  { types, response },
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

/** For a journey's own order: it has been sent with the code, or refused. */
export const orderSentWithCode = defineAction('OTP_ORDER_SENT')
export const orderRefusedWithCode = defineAction<ApiFailure>('OTP_ORDER_REFUSED')

/** The initial state of a code, for customers and applicants. */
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
  /** The code is too old, or the bank's check failed. */
  hasExpired: false,
  failedToSendOTPToUser: false,
  isInvalidRequest: false,
  timeLeftUntilOTPGenerationAllowed: OTP_RESEND_COOLDOWN_SECONDS,
}
export type CodeState = typeof unsentCode

const initial = {
  ...unsentCode,
  /** The last response: to the sending, the check or the journey's request. */
  otpData: {} as unknown,
  /** Sent to the bank with the code. */
  challengeToken: '',
  isNonOTPError: false,
  isUserRelatedError: false,
  /** Set if the code was sent by email. */
  email: '',
}
export type OtpState = typeof initial

const drivenCodes: readonly string[] = Object.values(OTPDrivenAPIErrorCodes)

/** What an error code means for the one-time password. */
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

/** Whether the code step handles a failure itself. */
export function isAboutCode({ errorCode }: ApiFailure) {
  const { isNonOTPError, isInvalidOTP, isLocked, hasExpired } = meaningOf(errorCode ?? '')
  return !isNonOTPError || isInvalidOTP || isLocked || hasExpired
}

/** Marks a code as being checked, and clears the result of the previous one. */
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

/** Counts down until another code can be requested. */
export function countDown<State extends CodeState>(state: State, { type }: UnknownAction, timer: Timer): State {
  const left = state.timeLeftUntilOTPGenerationAllowed
  if (type === timer.resetTimer.type)
    return { ...state, timeLeftUntilOTPGenerationAllowed: OTP_RESEND_COOLDOWN_SECONDS }
  return type === timer.updateTimer.type ? { ...state, timeLeftUntilOTPGenerationAllowed: left - 1 } : state
}

/** The state of the one-time password, shared by all journeys. */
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
