import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { type SignInRequest, signIn } from '@/core/session/sessionActions'
import { watchRequest } from '@/core/state/requestWorkflow'
import { signin } from '../biometrics/workflow'
import { takeSignInKeys } from './signInKeys'

/** The password leaves the phone encrypted only; neither the store nor a log ever holds it. */
async function signInWithPassword({ loginId, password }: Extract<SignInRequest, { password: string }>) {
  const { useKeys } = await import('@/core/crypto/useKeys')
  const { encPassword, encPasswordLegacy, encAesKey, challengeToken } = useKeys(password, await takeSignInKeys())
  const secret = encPassword ? { encPassword } : { encPasswordLegacy, encAesKey }
  return post(Endpoints.SIGN_IN_ENDPOINT, { loginId, challengeToken, ...secret })
}

export function* watchSignIn() {
  yield watchRequest(signIn, (request) => ('password' in request ? signInWithPassword(request) : signin(request)), {
    needsData: true,
  })
}
