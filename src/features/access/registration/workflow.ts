import { all, call, put, takeLatest, throttle } from 'redux-saga/effects'
import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { selectAuthCard } from '@/core/session/sessionActions'
import { requestWorker, watchRequest } from '@/core/state/requestWorkflow'
import { encryptPassword } from './encryptPassword'
import {
  type CardAuthRequest,
  CheckUserType,
  checkUserExistSkipCvvSuccess,
  userCreation,
  userExists,
  userExistsSkipCvv,
  userNameAvailability,
  usernameAvailable,
} from './state'

const checkUrl = (details: CardAuthRequest) =>
  'cardNumber' in details ? Endpoints.CHECK_USER_EXIST : Endpoints.CHECK_USER_EXIST_ACC_CIF

/** Asks the bank whose card or account it is. */
export function* watchAuthUserCard() {
  yield all([
    watchRequest(userExists, (details) => post(checkUrl(details), details)),
    watchRequest(userExistsSkipCvv, (details) => post(Endpoints.CHECK_USER_EXIST_ACC_CIF_SKIPCVV, details)),
    // The last step of the registration reads from the journey whom the user name is for.
    takeLatest(checkUserExistSkipCvvSuccess, function* ({ payload }) {
      if (payload?.identifier) yield put(selectAuthCard(payload))
    }),
  ])
}

/** User names travel in Base64; those that the rules let through hold Latin characters only. */
const availabilityRequest = (username: string, checkUserType: CheckUserType) =>
  checkUserType === CheckUserType.CASA
    ? post(Endpoints.CASA_CHECK_USERNAME_AVAILABLE, { userId: btoa(username) })
    : get(Endpoints.CHECK_USERNAME_AVAILABLE(btoa(username)))

function* usernameAvailableGenerator(action: ReturnType<typeof usernameAvailable>) {
  const { username, checkUserType } = action.payload
  const client = checkUserType === CheckUserType.CASA ? ClientType.CASA : ClientType.VOL
  yield call(
    requestWorker(userNameAvailability, () => availabilityRequest(username, checkUserType), { client }),
    action,
  )
}

export function* watchSignUp() {
  yield all([
    // However fast somebody types: one question a second, and the last name always gets its answer.
    throttle(1000, usernameAvailable, usernameAvailableGenerator),
    watchRequest(
      userCreation,
      async ({ password, ...user }) => {
        const { encPassword, challengeToken } = await encryptPassword(password)
        return post(Endpoints.USER_CREATION, { ...user, password: encPassword, challengeToken })
      },
      { whole: true },
    ),
  ])
}
