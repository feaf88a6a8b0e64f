import { buildConfig } from '@/core/config/buildConfig'
import type { Translate } from '@/core/i18n/textKeys'
import { ERROR_TYPES, isLimitError } from '@/core/network/errors'
import type { ApiFailure } from '@/core/state/requestState'

type Failure = Pick<ApiFailure, 'errorCode'> | null | undefined

/** Texts of error codes stand under this path; a lookup that still holds it has found nothing. */
const apiCodes = 'codes.apiCodes.'
const codeOf = (error: Failure) => error?.errorCode ?? ''

/** Some error texts send the customer to the bank's other app. */
const alternateAppName = (t: Translate) => t(buildConfig.APP_ID === 'OZA' ? 'appNames.velmora' : 'appNames.oza')

/** A text, or nothing when the key has none. */
function find(t: Translate, key: string, values?: Record<string, unknown>) {
  const text = t(key, { ...values, defaultValue: key })
  return text.includes('.apiCodes.') || text === key ? '' : text
}

/** Whether a code says by itself that the bank has refused: it stands for a limit, or the app has words for it. */
export const isRefusalCode = (t: Translate, errorCode: string) =>
  isLimitError(errorCode) || (errorCode !== 'SYSTEM_ERROR' && Boolean(find(t, `${apiCodes}${errorCode}`)))

/** The texts of an error: each falls back on its own to the journey's and then to the general one. */
export function getApiError(t: Translate, error: Failure, fallbackKey = '') {
  const keys = [codeOf(error), fallbackKey, 'default'].filter(Boolean)
  const first = (ending: string) => {
    for (const key of keys) {
      const text = find(t, `${apiCodes}${key}${ending}`)
      if (text) return text
    }
    return `${apiCodes}default${ending}`
  }
  return { errorMsg: first(''), errorSubText: first('-subtext'), errorBtnText: first('-btntext') }
}

/** The message of an error, or of `key` in its place; `section` is a path with a leading point. */
export function getApiErrorMessage(t: Translate, error: Failure, key?: string | null, section = ''): string {
  const path = `codes.apiCodes${section}.`
  const values = { alternateAppName: alternateAppName(t) }
  return find(t, `${path}${key || codeOf(error)}`, values) || t(`${path}default`, values)
}

/** What the global banner says about an error; empty when a screen of its own tells more, or nothing is known. */
export function getApiErrorMessageBanner(t: Translate, error: Failure): string {
  const key = `codes.apiCodes.${codeOf(error)}`
  const values = { alternateAppName: alternateAppName(t) }
  return codeOf(error) && !find(t, `${key}-subtext`, values) ? find(t, key, values) : ''
}

/** The text of a transfer's error under each kind that knows its code. */
export function getApiErrorType(t: Translate, error: Failure) {
  const under = (kind: string) => (codeOf(error) ? find(t, `${apiCodes}moneytransfer.${kind}.${codeOf(error)}`) : '')
  return {
    functional: under('functional'),
    technical: under('technical'),
    limitDaily: under('limit.daily'),
    limitMonthly: under('limit.monthly'),
    limitBalance: under('limit.balance'),
    kyc: under('kyc'),
  }
}

type RequestAction = { handleInlineError?: boolean }

/** Whether the back end or its client say what failed; else it is a fault of our own, or an answer that was none. */
const isFailure = (error: unknown): error is ApiFailure =>
  ['errorCode', 'errorType', 'defaultError'].some((field) => field in Object(error))

/**
 * The payload of a failure action, from what a workflow caught. A request that handles its error on its own screen
 * keeps the kind of failure for the reports only, so that no banner or message screen shows it a second time; the end
 * of a session concerns the whole app all the same.
 */
export function getErrorDetails(error: unknown, action?: RequestAction): ApiFailure {
  if (!isFailure(error))
    return { errorCode: 'Invalid data', message: error instanceof Error ? error.message : 'Invalid data' }
  const { errorType, ...details } = error
  const isTold = action?.handleInlineError && errorType && errorType !== ERROR_TYPES.UNAUTHORIZED
  return isTold ? { ...details, reportedType: errorType } : { ...error }
}

/** Errors of the second factor are shown on the sign-in form itself. */
export const isE2 = (error: Failure) => codeOf(error).startsWith('E2')
