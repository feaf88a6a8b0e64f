import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { PreAuthKeyMaterial } from '@/core/crypto/useKeys'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { fillPath, get } from '@/core/network/requests'
import { watchRequest } from '@/core/state/requestWorkflow'
import { useAppSelector } from '@/core/state/useAppSelector'
import { preAuth, requestPreAuth } from './sessionActions'

export type PreAuthData = PreAuthKeyMaterial

/** What the keys are for: passwords, the secret of a device, or the PIN of a card. */
export type FactorType = '1FA' | 'BIO' | 'PINRESET'

const preAuthRequest = ({ type }: { type: FactorType }) =>
  get(fillPath(Endpoints.PRE_AUTH_ENDPOINT, 'factorAuthType', type))

/**
 * Fetches fresh keys for one secret. A workflow that sends one calls this right before and hands the answer's data to
 * `useKeys`:
 *
 *   const { data: body } = yield call(fetchPreAuth, { payload: { type: '1FA' } })
 *   const { encPassword, challengeToken } = useKeys(password, body.data)
 */
export const fetchPreAuth = ({ payload }: { payload: { type: FactorType } }) =>
  makeNetworkCall<{ data: PreAuthData }>(preAuthRequest(payload))

export function* watchPreAuth() {
  yield watchRequest(preAuth, preAuthRequest)
}

/** Keys for a screen that passes them on with its request; fetched when the screen opens. */
export function usePreAuth(type: FactorType = '1FA') {
  const dispatch = useDispatch()
  const { response, loading, error } = useAppSelector((state) => state.auth.preAuth)
  useEffect(() => {
    dispatch(requestPreAuth({ type }))
  }, [dispatch, type])
  return { preAuthData: response, preAuthLoading: loading, preAuthError: error }
}
