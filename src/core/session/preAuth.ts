import type { PreAuthKeyMaterial } from '@/core/crypto/useKeys'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { preAuthRequest } from './sessionActions'

export type PreAuthData = PreAuthKeyMaterial

/** What the keys are for: passwords, the secret of a device, or the PIN of a card. */
export type FactorType = '1FA' | 'BIO' | 'PINRESET'

/**
 * Fetches new keys to encrypt one secret. Call it right before you send the secret, and pass the response's data to
 * `useKeys`:
 *
 *   const { data: body } = await fetchPreAuth({ payload: { type: '1FA' } })
 *   const { encPassword, challengeToken } = useKeys(password, body.data)
 */
export const fetchPreAuth = ({ payload }: { payload: { type: FactorType } }) =>
  makeNetworkCall<{ data: PreAuthData }>(preAuthRequest(payload))
