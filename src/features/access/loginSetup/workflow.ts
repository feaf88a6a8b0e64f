import { all, call, put, takeLatest } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall, type NetworkResponse } from '@/core/network/makeNetworkCall'
import { getErrorDetails } from '@/core/utils/errorTexts'
import { sendCredentials } from '../registration/credentialRequest'
import {
  authPhoneFailure,
  type authPhoneRequest,
  authPhoneSuccess,
  authUserFailure,
  type authUserRequest,
  authUserSuccess,
  type signIn,
  signInFailure,
  signInSuccess,
} from './state'

type Body<Data> = { data: Data }
type Sent<Creator extends (...given: never[]) => object> = ReturnType<Creator>

const authPhone = (request: object) =>
  makeNetworkCall<Body<{ status?: string }>>({ method: 'POST', url: Endpoints.AUTH_PHONE_ENDPOINT, data: request })

function* workerAuthPhone({ request }: Sent<typeof authPhoneRequest>): Generator<unknown, void, never> {
  try {
    const { data: body }: NetworkResponse<Body<{ status?: string }>> = yield call(authPhone, request)
    yield put(authPhoneSuccess(body.data))
  } catch (error) {
    yield put(authPhoneFailure(getErrorDetails(error)))
  }
}

/** The password of a record goes encrypted, the rest as it is. */
function* post(url: string, { password = '', ...others }: { password?: string }): Generator<unknown, object, never> {
  const body: Body<object> = yield call(sendCredentials, {
    url,
    password,
    body: (encrypted) => ({ ...others, ...encrypted }),
  })
  return body.data
}

function* workerAuthUser({ request }: Sent<typeof authUserRequest>): Generator<unknown, void, never> {
  try {
    yield put(authUserSuccess(yield call(post, Endpoints.AUTH_USER_ENDPOINT, request)))
  } catch (error) {
    yield put(authUserFailure(getErrorDetails(error)))
  }
}

export function* watchAuthPhoneWorkflow() {
  yield all([takeLatest('AUTH_PHONE_REQUEST', workerAuthPhone), takeLatest('AUTH_USER_REQUEST', workerAuthUser)])
}

function* workerSignIn({ signInUser }: Sent<typeof signIn>): Generator<unknown, void, never> {
  try {
    yield put(signInSuccess(yield call(post, Endpoints.SIGNIN_API_ENDPOINT, signInUser)))
  } catch (error) {
    yield put(signInFailure(getErrorDetails(error)))
  }
}

export function* watchSignInWorkflow() {
  yield takeLatest('SIGNIN_REQUEST', workerSignIn)
}
