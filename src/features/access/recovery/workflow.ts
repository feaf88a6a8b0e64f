import { all } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { watchRequest } from '@/core/state/requestWorkflow'
import { encryptPassword } from '../registration/encryptPassword'
import { passwordReset, temporaryReplacement, usernameRetrieval } from './state'

export function* watchResetPassword() {
  yield all([
    watchRequest(
      passwordReset,
      async ({ identifier, password }) =>
        post(Endpoints.RESET_PW__USERNAME, { identifier, ...(await encryptPassword(password)) }),
      { whole: true },
    ),
    watchRequest(
      temporaryReplacement,
      async ({ username, keyCred, tncVersion }) =>
        post(Endpoints.RESET_TEMP_PW_USERNAME, {
          newUsername: username,
          ...(await encryptPassword(keyCred)),
          ...(tncVersion && { acceptedTnC: tncVersion }),
        }),
      { whole: true },
    ),
  ])
}

export function* watchRetrieveUsername() {
  yield watchRequest(usernameRetrieval, ({ identifier }) => post(Endpoints.RETRIEVE_USERNAME, { identifier }), {
    whole: true,
  })
}
