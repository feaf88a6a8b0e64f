import type { ApiFailure } from '@/core/state/requestState'

/** The kinds of failed requests. `errorMiddleware` handles them differently. */
export const ERROR_TYPES = {
  /** The response contains an error. */
  API_ERROR: 'API_ERROR',
  /** No response, or a status without a meaning of its own. */
  GLOBAL_NETWORK_ERROR: 'GLOBAL_NETWORK_ERROR',
  GLOBAL_SERVER_ERROR: 'GLOBAL_SERVER_ERROR',
  UNAUTHORIZED: 'UNAUTHORIZED',
} as const

export type ErrorType = keyof typeof ERROR_TYPES

/** The error as the back end returned it, with its kind. */
export type ApiError = ApiFailure & { errorType: ErrorType }

const limitErrors = new Set([
  'LM-2018',
  'DL-1200',
  'LM-2007',
  'LM-2009',
  'DL-1300',
  'LM-1104',
  'LM-2012',
  'TN-1200',
  'DL-1400',
  'LM-2013',
  'LM-2011',
])

/**
 * Codes after which the order may still have been carried out: a system of the bank or a partner failed or timed out,
 * or the order is a duplicate.
 */
const openEnds = /(^|_)(SYSTEM|SERVER|INTERNAL)_ERROR(_DEBITED)?$|TIME_?OUT|^CL-1003$|^TN-(5000|5002|5007|1104)$/

export const leavesOpen = (errorCode: string | null | undefined) => openEnds.test(errorCode ?? '')

/** Codes that reject the one-time password. The order itself wasn't processed. */
export const isCodeRefusal = (errorCode: string | null | undefined) =>
  /^(CS-102[234]|VERIFY_OTP_.+)$/.test(errorCode ?? '')

export const isLimitError = (errorCode: string | null | undefined) => limitErrors.has(errorCode ?? '')
