import type { ApiFailure } from './requestState'

export const ERROR_FOUND = 'ERROR_FOUND'
export const RESET_ERROR = 'RESET_ERROR'
export const REQUEST_RESET = 'REQUEST_RESET'
export const LOGOUT_FULLFILLED = 'LOGOUT_FULLFILLED'
export const LOGOUT_REJECTED = 'LOGOUT_REJECTED'
export const APPLICATION_ENDED = 'APPLICATION_ENDED'
export const SESSION_FAILURE = 'SESSION_FAILURE'
export const VALIDATED_SESSION = 'VALIDATED_SESSION'
export const CLEAR_VALIDATED_SESSION = 'CLEAR_VALIDATED_SESSION'
export const SIGN_IN_COMPLETED = 'SIGN_IN_COMPLETED'

/** What the global banner shows: a back-end error, or a message with one of the three flags. */
export type Notice = {
  errorDescription?: string
  errorCode?: string
  success?: boolean
  warning?: boolean
  newError?: boolean
  message?: string
  dismissable?: boolean
  autoHide?: boolean
}

export const errorFound = (payload: Notice, errorRenderer?: number) => ({ type: ERROR_FOUND, payload, errorRenderer })
export const resetError = () => ({ type: RESET_ERROR })
export const requestReset = () => ({ type: REQUEST_RESET })
/** An application before the sign-in has ended. `keeps` names the slices that stay for the next one. */
export const applicationEnded = (keeps: string[] = []) => ({ type: APPLICATION_ENDED, keeps }) as const
export const logoutFulfilled = () => ({ type: LOGOUT_FULLFILLED })
export const logoutRejected = (payload: unknown, errorRenderer?: number) => ({
  type: LOGOUT_REJECTED,
  payload,
  errorRenderer,
})
export const sessionExpired = (payload: ApiFailure) => ({ type: SESSION_FAILURE, payload })
export const validatedSession = () => ({ type: VALIDATED_SESSION })
export const clearValidatedSession = () => ({ type: CLEAR_VALIDATED_SESSION })
/** The sign-in is complete, and the home opens next. */
export const signInCompleted = () => ({ type: SIGN_IN_COMPLETED })
