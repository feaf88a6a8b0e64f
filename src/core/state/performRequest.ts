import { isMultipart, multipart } from '@/core/files/multipart'
import { translate } from '@/core/i18n/texts'
import { ERROR_TYPES, leavesOpen } from '@/core/network/errors'
import { makeNetworkCall, type NetworkRequest } from '@/core/network/makeNetworkCall'
import { getErrorDetails, isRefusalCode } from '@/core/utils/errorTexts'
import { isRecord } from '@/core/utils/records'
import { type Asking, clientOf, type Operation, type Outcome, type Proof } from './defineRequest'
import type { ApiFailure } from './requestState'

export type RequestAction = Asking & { type: string; payload?: unknown }

/** The statuses that settle an order. Any other one is a success, unless the order `needsStatus`. */
const YES = /^(success|ok$)/i
const NO = /^(error|fail|reject|denied|declin)/i
/** An inner status may describe a record: a rejected payment in a successful response. */
const INNER_NO = /^(error|fail)/i

const matches = (status: unknown, words: RegExp) => typeof status === 'string' && words.test(status)
const isEmpty = (body: unknown) => !body || (typeof body === 'object' && !Object.keys(body).length)

/** Whether the status of a response is a refusal. */
export const saysNo = (status: unknown) => matches(status, NO)

const refreshesMoney = ({ refreshes }: Operation) => refreshes?.some(({ showsMoney }) => showsMoney) ?? false

export const movesMoney = (operation: Operation) => operation.movesMoney ?? refreshesMoney(operation)

const asLost = (error: ApiFailure, operation: Operation): ApiFailure => ({
  ...error,
  isLost: true,
  ...(!refreshesMoney(operation) && { isUntraceable: true }),
})

/** The failure in a response to an order with HTTP status 200. `isLost` if it doesn't say how the order ended. */
function refusalOf(body: unknown, operation: Operation): ApiFailure | undefined {
  const isPayment = movesMoney(operation)
  const { succeeded, needsStatus, needsBody = isPayment } = operation
  const { status, hasError, data } = isRecord(body) ? body : ({} as Record<string, unknown>)
  const details = isRecord(data) ? data : {}
  const errorCode = String(details.errorCode || details.errorId || '')
  const refusal = { ...details, status, data, errorCode, reportedType: ERROR_TYPES.API_ERROR }
  if (succeeded) {
    if (succeeded(body as never)) return undefined
    const isInconclusive = !errorCode && !hasError && !status && data !== false && isEmpty(data)
    return isInconclusive ? { ...refusal, isLost: true } : refusal
  }
  if (errorCode || hasError || details.error || saysNo(status) || matches(details.status, INNER_NO)) return refusal
  const lacksYes = needsStatus && !matches(status, YES)
  if (lacksYes && status && !isPayment) return refusal
  const isOpen = lacksYes || (needsBody && isEmpty(body))
  return isOpen ? { ...refusal, isLost: true } : undefined
}

/** The bank's code for a failure. Some of its services put it into `data`. */
const codeOf = ({ errorCode, errorId, data }: ApiFailure) =>
  String(errorCode || errorId || (isRecord(data) && (data.errorCode || data.errorId)) || '')

/**
 * Returns the error of a failed order, with `isLost` unless the bank has refused it. A code that the journey or the app
 * handles is a refusal with any HTTP status.
 */
function endOf({ isLost, ...error }: ApiFailure, operation: Operation, isSent: boolean): ApiFailure {
  const code = codeOf(error)
  const isKnown = operation.codes?.includes(code)
  if (isSent && !isKnown && leavesOpen(code) && movesMoney(operation)) return asLost(error, operation)
  const isRefusal = isKnown || (code && isRefusalCode(translate, code))
  return isLost && !isRefusal ? asLost(error, operation) : error
}

/** A body with an encrypted secret already has a `challengeToken`, that of the keys. */
const join = <Fields extends object>(fields: Fields, { otp, challengeToken }: Proof) =>
  'challengeToken' in fields
    ? { ...fields, otp, otpChallengeToken: challengeToken }
    : { ...fields, otp, challengeToken }

/** Whether a failure is a lost connection or a general error, and no decision of the bank. */
function isGeneralFailure({ errorCode, errorType, reportedType, defaultError }: ApiFailure) {
  const kind = errorType ?? reportedType
  const isNetwork = kind === ERROR_TYPES.GLOBAL_NETWORK_ERROR || kind === ERROR_TYPES.GLOBAL_SERVER_ERROR
  return (isNetwork || Boolean(defaultError)) && (!errorCode || errorCode === 'SYSTEM_ERROR')
}

function withProof(request: NetworkRequest, proof?: Proof): NetworkRequest {
  if (!proof) return request
  const { data } = request
  return {
    ...request,
    data: isMultipart(data) ? multipart(join(data.multipartFields, proof)) : join({ ...data }, proof),
  }
}

/** Sends one request and parses its response. Anything thrown on the way fails only this request. */
export async function performRequest(
  operation: Operation,
  { payload, proof, ...asking }: RequestAction,
  isUnwanted: () => boolean,
): Promise<Outcome<unknown>> {
  const { call, response: read, whole, needsData, isOrder } = operation
  // `showFailure` shows the failure of an order.
  const handleInlineError = isOrder || (asking.handleInlineError ?? operation.handleInlineError)
  let isSent = false
  let isCarriedOut = false
  try {
    // Without preparation the request is sent within the dispatch, with the current tokens.
    const made = call(payload)
    const request = 'then' in made ? await made : made
    if ('answered' in request) return { ok: true, response: request.answered }
    if (isUnwanted()) return { ok: false }
    isSent = true

    const { data: body } = await makeNetworkCall<{ data?: unknown } | undefined>(
      { ...withProof(request, proof), ...(isOrder && { isOrder }) },
      clientOf(operation, payload),
    )
    const refusal = isOrder && refusalOf(body, operation)
    if (refusal) return { ok: false, error: endOf(refusal, operation, isSent) }
    isCarriedOut = isOrder

    // An empty body arrives as an empty text.
    const response = read ? await read(body as never, payload) : whole ? body || undefined : body?.data
    if (needsData && !response) throw new Error('Invalid data')
    return { ok: true, response: response ?? (isOrder || needsData === false ? {} : null) }
  } catch (thrown) {
    const failure = getErrorDetails(thrown, { handleInlineError })
    const code = codeOf(failure)
    const error = code ? { ...failure, errorCode: code } : failure
    // The order succeeded, but the response could not be parsed.
    if (isCarriedOut && thrown instanceof Error) return { ok: false, error: asLost(error, operation) }
    const end = isOrder ? endOf(error, operation, isSent) : error
    const isUnheard = !(isOrder && isSent) && !end.isLost && isGeneralFailure(end)
    return { ok: false, error: isUnheard ? { ...end, isUnheard } : end }
  }
}
