import { isMultipart, multipart } from '@/core/files/multipart'
import { ClientType } from '@/core/network/clientType'
import { makeNetworkCall, type NetworkRequest } from '@/core/network/makeNetworkCall'
import { getErrorDetails } from '@/core/utils/errorTexts'
import { isRecord } from '@/core/utils/records'
import type { Asking, Operation, Outcome } from './defineRequest'
import type { ApiFailure } from './requestState'

export type RequestAction = Asking & { type: string; payload?: unknown }

const says = (status: unknown, words: RegExp) => typeof status === 'string' && words.test(status)

/** What the answer to an order says against it. A status that is neither yes nor no leaves open how it went. */
function refusalOf(body: unknown, succeeded: Operation['succeeded']): ApiFailure | undefined {
  const { status, hasError, data } = isRecord(body) ? body : ({} as Record<string, unknown>)
  const details = isRecord(data) ? data : {}
  const refusal = { ...details, status, data, errorCode: String(details.errorCode ?? details.errorId ?? '') }
  if (succeeded) return succeeded(body as never) ? undefined : refusal
  if (
    hasError ||
    details.error ||
    says(status, /^(error|fail|reject|denied|declin)/i) ||
    says(details.status, /^(error|fail)/i)
  )
    return refusal
  return typeof status === 'string' && !says(status, /^(success|ok$)/i) ? { ...refusal, isLost: true } : undefined
}

function withProof(request: NetworkRequest, proof?: object): NetworkRequest {
  if (!proof) return request
  const { data } = request
  return {
    ...request,
    data: isMultipart(data) ? multipart({ ...data.multipartFields, ...proof }) : { ...data, ...proof },
  }
}

/** Sends one request and reads its answer. Whatever throws on the way is the failure of this request alone. */
export async function performRequest(
  operation: Operation,
  { payload, proof, ...asking }: RequestAction,
  isUnwanted: () => boolean,
): Promise<Outcome<unknown>> {
  const { call, client = ClientType.VOL, response: read, whole, needsData, isOrder, succeeded } = operation
  // The failure of an order is told by `tellFailure`.
  const handleInlineError = isOrder || (asking.handleInlineError ?? operation.handleInlineError)
  let isCarriedOut = false
  try {
    // What needs no preparing leaves within the dispatch, under the tokens of that moment.
    const made = call(payload)
    const request = 'then' in made ? await made : made
    if ('answered' in request) return { ok: true, response: request.answered }
    if (isUnwanted()) return { ok: false }

    const { data: body } = await makeNetworkCall<{ data?: unknown } | undefined>(
      { ...withProof(request, proof), ...(isOrder && { isOrder }) },
      typeof client === 'function' ? client(payload) : client,
    )
    const refusal = isOrder && refusalOf(body, succeeded)
    if (refusal) return { ok: false, error: refusal }
    isCarriedOut = isOrder

    const response = read ? await read(body as never, payload) : whole ? body : body?.data
    if (needsData && !response) throw new Error('Invalid data')
    return { ok: true, response: response ?? (isOrder ? {} : null) }
  } catch (thrown) {
    const error = getErrorDetails(thrown, { handleInlineError })
    // The bank has said yes, and the app could not read the rest.
    return { ok: false, error: isCarriedOut && thrown instanceof Error ? { ...error, isLost: true } : error }
  }
}
