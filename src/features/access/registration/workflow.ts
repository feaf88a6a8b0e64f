import { all, call, put, takeLatest, throttle } from 'redux-saga/effects'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import type { NetworkRequest } from '@/core/network/makeNetworkCall'
import { selectAuthCard } from '@/core/session/sessionActions'
import { requestWorker, watchRequest } from '@/core/state/requestWorkflow'
import { credentialWorker } from './credentialRequest'
import {
  type CardAuthRequest,
  CheckUserType,
  checkUserExistSkipCvvSuccess,
  userCreation,
  userExists,
  userExistsSkipCvv,
  userNameAvailability,
  usercreationRequest,
  usernameAvailable,
} from './state'

const checkUrl = (details: CardAuthRequest) =>
  'cardNumber' in details ? Endpoints.CHECK_USER_EXIST : Endpoints.CHECK_USER_EXIST_ACC_CIF

/** Asks the bank whose card or account it is. */
export function* watchAuthUserCard() {
  yield all([
    watchRequest(userExists, (details) => ({ method: 'POST', url: checkUrl(details), data: details })),
    watchRequest(userExistsSkipCvv, (details) => ({
      method: 'POST',
      url: Endpoints.CHECK_USER_EXIST_ACC_CIF_SKIPCVV,
      data: details,
    })),
    // The last step of the registration reads from the journey whom the user name is for.
    takeLatest(checkUserExistSkipCvvSuccess, function* ({ payload }) {
      if (payload?.identifier) yield put(selectAuthCard(payload))
    }),
  ])
}

/** User names travel in Base64; those that the rules let through hold Latin characters only. */
const availabilityRequest = (username: string, checkUserType: CheckUserType): NetworkRequest =>
  checkUserType === CheckUserType.CASA
    ? { method: 'POST', url: Endpoints.CASA_CHECK_USERNAME_AVAILABLE, data: { userId: btoa(username) } }
    : { method: 'GET', url: Endpoints.CHECK_USERNAME_AVAILABLE(btoa(username)) }

function* usernameAvailableGenerator(action: ReturnType<typeof usernameAvailable>) {
  const { username, checkUserType } = action.payload
  const client = checkUserType === CheckUserType.CASA ? ClientType.CASA : ClientType.VOL
  yield call(
    requestWorker(userNameAvailability, () => availabilityRequest(username, checkUserType), { client }),
    action,
  )
}

const userCreationGenerator = credentialWorker(userCreation, ({ password, ...user }) => ({
  url: Endpoints.USER_CREATION,
  password,
  body: ({ encPassword, challengeToken }) => ({ ...user, password: encPassword, challengeToken }),
}))

export function* watchSignUp() {
  yield all([
    // However fast somebody types: one question a second, and the last name always gets its answer.
    throttle(1000, usernameAvailable, usernameAvailableGenerator),
    takeLatest(usercreationRequest, userCreationGenerator),
  ])
}
