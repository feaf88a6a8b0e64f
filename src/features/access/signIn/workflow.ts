import { call, put, takeLatest } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall, type NetworkResponse } from '@/core/network/makeNetworkCall'
import {
  requestSignIn,
  requestSignInFailure,
  requestSignInSuccess,
  type SignInRequest,
  type SignInResponse,
} from '@/core/session/sessionActions'
import { getErrorDetails } from '@/core/utils/errorTexts'
import { signin } from '../biometrics/workflow'
import { takeSignInKeys } from './signInKeys'

type Answer = NetworkResponse<{ data: SignInResponse }>

/** The password leaves the phone encrypted only; neither the store nor a log ever holds it. */
async function signInWithPassword({ loginId, password }: Extract<SignInRequest, { password: string }>) {
  const { useKeys } = await import('@/core/crypto/useKeys')
  const { encPassword, encPasswordLegacy, encAesKey, challengeToken } = useKeys(password, await takeSignInKeys())
  const secret = encPassword ? { encPassword } : { encPasswordLegacy, encAesKey }
  return makeNetworkCall({
    method: 'POST',
    url: Endpoints.SIGN_IN_ENDPOINT,
    data: { loginId, challengeToken, ...secret },
  })
}

function* workerSignIn({ payload }: ReturnType<typeof requestSignIn>): Generator<unknown, void, Answer> {
  try {
    const { data: body } = yield 'password' in payload ? call(signInWithPassword, payload) : call(signin, payload)
    yield put(body?.data ? requestSignInSuccess(body.data) : requestSignInFailure(getErrorDetails(null)))
  } catch (error) {
    yield put(requestSignInFailure(getErrorDetails(error)))
  }
}

export function* watchSignIn() {
  yield takeLatest(requestSignIn.type, workerSignIn)
}
