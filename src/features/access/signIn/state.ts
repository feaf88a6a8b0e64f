import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { requestSignInClear, type SignInRequest, type SignInResponse } from '@/core/session/sessionActions'
import { defineRead } from '@/core/state/defineRequest'
import { segmentOf } from '@/themes/segments'
import { takeSignInKeys } from './signInKeys'

/** Only the encrypted password leaves the phone. The store and the logs never contain it. */
async function signInWithPassword({ loginId, password }: Extract<SignInRequest, { password: string }>) {
  const { useKeys: encrypt } = await import('@/core/crypto/useKeys')
  const keys = await takeSignInKeys()
  // Only one of the two encrypted forms is sent, and the older one is slow to create.
  const needed = keys?.e2eeSid ? { ...keys, legacyEncKey: '' } : keys
  const { encPassword, encPasswordLegacy, encAesKey, challengeToken } = encrypt(password, needed)
  // The bank may count an empty password as a wrong one. This is its code for an unreadable one, which the form shows.
  if (!encPassword && !encPasswordLegacy) throw { errorCode: 'CS-1048' }
  const secret = encPassword ? { encPassword } : { encPasswordLegacy, encAesKey }
  return post(Endpoints.SIGN_IN_ENDPOINT, { loginId, challengeToken, ...secret })
}

/** Not an order: a sign-in with a lost response can simply be repeated. */
export const signIn = defineRead<SignInRequest, SignInResponse>(
  'SIGN_IN',
  (request) =>
    'password' in request ? signInWithPassword(request) : post(Endpoints.BIOMETRIC_SIGNIN_ENDPOINT, request),
  {
    types: { clear: requestSignInClear },
    needsData: true,
    response: ({ data }: { data?: SignInResponse }) =>
      data?.userSegments ? { ...data, userSegments: segmentOf(data.userSegments) } : data,
  },
)
