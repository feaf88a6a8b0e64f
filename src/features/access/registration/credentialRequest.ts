import { call, put } from 'redux-saga/effects'
import { makeNetworkCall, type NetworkResponse } from '@/core/network/makeNetworkCall'
import { fetchPreAuth, type PreAuthData } from '@/core/session/preAuth'
import type { RequestFamily } from '@/core/state/requestState'
import { getErrorDetails } from '@/core/utils/errorTexts'

type Encrypted = { encPassword: string; challengeToken: string }

export type CredentialRequest = { url: string; password: string; body: (encrypted: Encrypted) => object }

/** Posts a password, which leaves the app only encrypted with keys that are fetched for this one request. */
export function* sendCredentials({ url, password, body }: CredentialRequest): Generator<unknown, unknown, never> {
  const { data: keys }: NetworkResponse<{ data?: PreAuthData }> = yield call(fetchPreAuth, { payload: { type: '1FA' } })
  const { useKeys }: typeof import('@/core/crypto/useKeys') = yield call(() => import('@/core/crypto/useKeys'))
  const { encPassword, challengeToken } = useKeys(password, keys?.data)
  const answer: NetworkResponse = yield call(makeNetworkCall, {
    method: 'POST',
    url,
    data: body({ encPassword, challengeToken }),
  })
  return answer.data
}

/** The worker of a request that sets a password; the whole body of the answer is its response. */
export const credentialWorker = <Payload, Response>(
  family: RequestFamily<Payload, Response>,
  describe: (payload: Payload) => CredentialRequest,
) =>
  function* worker({ payload }: { payload: Payload }): Generator<unknown, void, never> {
    try {
      yield put(family.success(yield call(sendCredentials, describe(payload))))
    } catch (error) {
      yield put(family.failure(getErrorDetails(error)))
    }
  }
