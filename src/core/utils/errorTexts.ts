import { buildConfig } from '@/core/config/buildConfig'
import type { Translate } from '@/core/i18n/textKeys'
import { ERROR_TYPES, isLimitError, leavesOpen } from '@/core/network/errors'
import type { ApiFailure } from '@/core/state/requestState'

type Failure = Pick<ApiFailure, 'errorCode'> | null | undefined

/** The path of the texts for error codes. A lookup that returns it has found no text. */
const apiCodes = 'codes.apiCodes.'
const codeOf = (error: Failure) => error?.errorCode ?? ''

/** Some error texts refer the customer to the bank's other app. */
const alternateAppName = (t: Translate) => t(buildConfig.APP_ID === 'OZA' ? 'appNames.velmora' : 'appNames.oza')

/** Returns a text, or an empty one if the key has none. */
function find(t: Translate, key: string, values?: Record<string, unknown>) {
  const text = t(key, { ...values, defaultValue: key })
  return text.includes('.apiCodes.') || text === key ? '' : text
}

/** Whether the code alone shows that the bank has refused: it is a limit error, or the app has a text for it. */
export const isRefusalCode = (t: Translate, errorCode: string) =>
  isLimitError(errorCode) ||
  (!leavesOpen(errorCode) &&
    [find(t, `${apiCodes}${errorCode}`), ...Object.values(getApiErrorType(t, { errorCode }))].some(Boolean))

/** The texts of an error. Each one falls back to the journey's text, and then to the general one. */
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

/** The message of an error, or of `key` if it is set. `section` is a path with a leading point. */
export function getApiErrorMessage(t: Translate, error: Failure, key?: string | null, section = ''): string {
  const path = `codes.apiCodes${section}.`
  const values = { alternateAppName: alternateAppName(t) }
  return find(t, `${path}${key || codeOf(error)}`, values) || t(`${path}default`, values)
}

/**
 * The text of the global banner for an error. Empty if the error has a detailed text, which a screen shows, or none at
 * all.
 */
export function getApiErrorMessageBanner(t: Translate, error: Failure): string {
  const key = `codes.apiCodes.${codeOf(error)}`
  const values = { alternateAppName: alternateAppName(t) }
  return codeOf(error) && !find(t, `${key}-subtext`, values) ? find(t, key, values) : ''
}

/** The texts of a transfer error by kind. Kinds that don't have the code are empty. */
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

/**
 * Whether the error comes from the back end or the HTTP client. Otherwise it is a bug of our own, or an invalid
 * response.
 */
const isFailure = (error: unknown): error is ApiFailure =>
  ['errorCode', 'errorType', 'defaultError'].some((field) => field in Object(error))

/**
 * Builds the payload of a failure action from a caught error. If the request's own screen shows the error, its type
 * becomes the `reportedType`, so that no banner or message screen shows it again. The end of the session always
 * concerns the whole app.
 */
export function getErrorDetails(error: unknown, action?: RequestAction): ApiFailure {
  if (!isFailure(error))
    return { errorCode: 'Invalid data', message: error instanceof Error ? error.message : 'Invalid data' }
  const { errorType, ...details } = error
  const isShownInline = action?.handleInlineError && errorType && errorType !== ERROR_TYPES.UNAUTHORIZED
  return isShownInline ? { ...details, reportedType: errorType } : { ...error }
}

/** Errors of the second factor are shown on the sign-in form. */
export const isE2 = (error: Failure) => codeOf(error).startsWith('E2')
