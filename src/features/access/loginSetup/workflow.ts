import { all, call, put, takeLatest } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { post } from '@/core/network/requests'
import { getErrorDetails } from '@/core/utils/errorTexts'
import { encryptPassword } from '../registration/encryptPassword'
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

type Sent<Creator extends (...given: never[]) => object> = ReturnType<Creator>

async function send(url: string, request: object) {
  const { data: body } = await makeNetworkCall<{ data: object }>(post(url, request))
  return body.data
}

/** The password of a record goes encrypted, the rest as it is. */
const sendEncrypted = async (url: string, { password = '', ...others }: { password?: string }) =>
  send(url, { ...others, ...(await encryptPassword(password)) })

function* workerAuthPhone({ request }: Sent<typeof authPhoneRequest>): Generator<unknown, void, never> {
  try {
    yield put(authPhoneSuccess(yield call(send, Endpoints.AUTH_PHONE_ENDPOINT, request)))
  } catch (error) {
    yield put(authPhoneFailure(getErrorDetails(error)))
  }
}

function* workerAuthUser({ request }: Sent<typeof authUserRequest>): Generator<unknown, void, never> {
  try {
    yield put(authUserSuccess(yield call(sendEncrypted, Endpoints.AUTH_USER_ENDPOINT, request)))
  } catch (error) {
    yield put(authUserFailure(getErrorDetails(error)))
  }
}

export function* watchAuthPhoneWorkflow() {
  yield all([takeLatest('AUTH_PHONE_REQUEST', workerAuthPhone), takeLatest('AUTH_USER_REQUEST', workerAuthUser)])
}

function* workerSignIn({ signInUser }: Sent<typeof signIn>): Generator<unknown, void, never> {
  try {
    yield put(signInSuccess(yield call(sendEncrypted, Endpoints.SIGNIN_API_ENDPOINT, signInUser)))
  } catch (error) {
    yield put(signInFailure(getErrorDetails(error)))
  }
}

export function* watchSignInWorkflow() {
  yield takeLatest('SIGNIN_REQUEST', workerSignIn)
}
