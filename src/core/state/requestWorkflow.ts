import type { UnknownAction } from 'redux'
import { call, put, takeLatest } from 'redux-saga/effects'
import { ClientType } from '@/core/network/clientType'
import { makeNetworkCall, type NetworkRequest, type NetworkResponse } from '@/core/network/makeNetworkCall'
import { getErrorDetails } from '@/core/utils/errorTexts'
import type { RequestFamily } from './requestState'

type Action<Payload> = { type: string; payload: Payload; handleInlineError?: boolean }

type Describe<Payload> = (payload: Payload) => NetworkRequest | Promise<NetworkRequest>

type Options<Payload, Response> = {
  client?: ClientType
  /** Makes the stored response from the answer; the body's `data` field when left out. */
  response?: (body: never, action: Action<Payload>) => Response
  /** The response is the whole body. */
  whole?: boolean
  /** An answer without data counts as a failure; an empty list or record is data. */
  needsData?: boolean
  /** The screen shows the error itself: no banner and no message screen. */
  handleInlineError?: boolean
}

/**
 * The worker of a request: sends what `describe` makes of the action and answers with the family's success or failure.
 * A request that has to be prepared first, such as one with a secret to encrypt, is described by an async function.
 */
export function requestWorker<Payload, Response>(
  family: Pick<RequestFamily<Payload, Response>, 'success' | 'failure'>,
  describe: Describe<Payload>,
  { client = ClientType.VOL, response, whole, needsData = false, handleInlineError }: Options<Payload, Response> = {},
) {
  const answerOf = (body: unknown, action: Action<Payload>) => {
    if (response) return response(body as never, action)
    return whole ? body : (body as { data: Response } | undefined)?.data
  }
  return function* worker(action: Action<Payload>): Generator<unknown, void, never> {
    try {
      const request: NetworkRequest = yield call(describe, action.payload)
      const { data: body }: NetworkResponse = yield call(makeNetworkCall, request, client)
      const answer = answerOf(body, action)
      if (needsData && !answer) yield put(family.failure(getErrorDetails(null)))
      else yield put((family.success as (payload: unknown) => Action<Response>)(answer))
    } catch (error) {
      yield put(family.failure(getErrorDetails(error, { handleInlineError, ...action })))
    }
  }
}

/** Watches a family's request and runs its worker; the newest request wins. */
export const watchRequest = <Payload, Response>(
  family: RequestFamily<Payload, Response>,
  describe: Describe<Payload>,
  options?: Options<Payload, Response>,
) => takeLatest(family.request.type, requestWorker(family, describe, options) as (action: never) => Generator)

/** The same, but an answer that comes after `end` reaches nobody: whoever asked has left. */
export const watchUntil = <Action extends UnknownAction>(
  end: { type: string },
  request: { type: string; match: (action: UnknownAction) => action is Action },
  worker: (action: Action) => Generator,
) =>
  takeLatest([request.type, end.type], function* (action: UnknownAction) {
    if (request.match(action)) yield* worker(action)
  })
