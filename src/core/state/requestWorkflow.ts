import { call, put, takeLatest } from 'redux-saga/effects'
import { ClientType } from '@/core/network/clientType'
import { makeNetworkCall, type NetworkRequest, type NetworkResponse } from '@/core/network/makeNetworkCall'
import { getErrorDetails } from '@/core/utils/errorTexts'
import type { RequestFamily } from './requestState'

type Action<Payload> = { type: string; payload: Payload; handleInlineError?: boolean }

type Options<Payload, Response> = {
  client?: ClientType
  /** Makes the stored response from the answer; the body's `data` field when left out. */
  response?: (body: never, action: Action<Payload>) => Response
  /** An answer without data counts as a failure; an empty list or record is data. */
  needsData?: boolean
  /** The screen shows the error itself: no banner and no message screen. */
  handleInlineError?: boolean
}

/**
 * The worker of a plain request: sends what `describe` makes of the action and answers with the family's success or
 * failure.
 */
export function requestWorker<Payload, Response>(
  family: Pick<RequestFamily<Payload, Response>, 'success' | 'failure'>,
  describe: (payload: Payload) => NetworkRequest,
  { client = ClientType.VOL, response, needsData = false, handleInlineError }: Options<Payload, Response> = {},
) {
  return function* worker(action: Action<Payload>): Generator<unknown, void, NetworkResponse> {
    try {
      const { data: body } = yield call(makeNetworkCall, describe(action.payload), client)
      const answer = response ? response(body as never, action) : (body as { data: Response } | undefined)?.data
      if (needsData && !answer) yield put(family.failure(getErrorDetails(null)))
      else yield put((family.success as (payload: unknown) => Action<Response>)(answer))
    } catch (error) {
      yield put(family.failure(getErrorDetails(error, { handleInlineError, ...action })))
    }
  }
}

/** Watches a family's request and runs its plain worker; the newest request wins. */
export const watchRequest = <Payload, Response>(
  family: RequestFamily<Payload, Response>,
  describe: (payload: Payload) => NetworkRequest,
  options?: Options<Payload, Response>,
) => takeLatest(family.request.type, requestWorker(family, describe, options) as (action: never) => Generator)
