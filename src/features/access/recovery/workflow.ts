import { all, takeLatest } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { watchRequest } from '@/core/state/requestWorkflow'
import { credentialWorker } from '../registration/credentialRequest'
import { passwordReset, resetPassword, resetTempPassword, temporaryReplacement, usernameRetrieval } from './state'

const workerResetPasswordWorkflow = credentialWorker(passwordReset, ({ identifier, password }) => ({
  url: Endpoints.RESET_PW__USERNAME,
  password,
  body: (encrypted) => ({ identifier, ...encrypted }),
}))

const workerResetTempPasswordWorkflow = credentialWorker(temporaryReplacement, ({ username, keyCred, tncVersion }) => ({
  url: Endpoints.RESET_TEMP_PW_USERNAME,
  password: keyCred,
  body: (encrypted) => ({
    newUsername: username,
    ...encrypted,
    ...(tncVersion && { acceptedTnC: tncVersion }),
  }),
}))

export function* watchResetPassword() {
  yield all([
    takeLatest(resetPassword, workerResetPasswordWorkflow),
    takeLatest(resetTempPassword, workerResetTempPasswordWorkflow),
  ])
}

export function* watchRetrieveUsername() {
  yield watchRequest(
    usernameRetrieval,
    ({ identifier }) => ({ method: 'POST', url: Endpoints.RETRIEVE_USERNAME, data: { identifier } }),
    { response: (body: unknown) => body },
  )
}
