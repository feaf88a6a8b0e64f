import { Platform } from 'react-native'
import { eventChannel } from 'redux-saga'
import { all, call, put, select, take, takeLatest } from 'redux-saga/effects'
import { registerForIOSMoengagePush } from '@/core/analytics/providers/moengage'
import type { RootState } from '@/core/app/rootReducer'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall, type NetworkResponse } from '@/core/network/makeNetworkCall'
import { post } from '@/core/network/requests'
import { isNotificationPermissionEnabled, onPushToken } from '@/core/platform/push'
import type { ApiFailure } from '@/core/state/requestState'
import { getErrorDetails } from '@/core/utils/errorTexts'
import { getUniqueId } from './deviceInfo'
import {
  deRegister,
  deregisterNotification,
  listenPushRegistration,
  register,
  registerForNotification,
} from './pushRegistration'

export async function registerNotification({ payload }: ReturnType<typeof registerForNotification>) {
  const data = { deviceToken: payload ?? '', deviceInfo: Platform.OS.toUpperCase(), deviceId: await getUniqueId() }
  return makeNetworkCall(post(Endpoints.REGISTER_NOTIFICATION, data))
}

export const deRegisterNotification = () => makeNetworkCall({ method: 'PUT', url: Endpoints.DEREGISTER_NOTIFICATION })

/** The answer without its headers, which hold the session's tokens. */
const answerOf = ({ status, data }: NetworkResponse) => ({ status, data })

export function* registerGenerator(action: ReturnType<typeof registerForNotification>) {
  try {
    const response: NetworkResponse = yield call(registerNotification, action)
    yield put(register.success(answerOf(response)))
  } catch (error) {
    // The phone reports its token by itself: the customer is busy with something else.
    yield put(register.failure(getErrorDetails(error, { handleInlineError: true })))
  }
}

export function* deRegisterGenerator() {
  try {
    const response: NetworkResponse = yield call(deRegisterNotification)
    yield put(deRegister.success(answerOf(response)))
  } catch (error) {
    yield put(deRegister.failure(error as ApiFailure))
  }
}

const pushToken = (state: RootState) => state.app.setup.pushToken

/** Registers the first token that an iPhone reports; later ones come while one is registered and are left. */
export function* workerPushRegistration() {
  const tokens = eventChannel<string>(onPushToken)
  try {
    while (true) {
      const token: string = yield take(tokens)
      const enabled: boolean = yield call(isNotificationPermissionEnabled)
      const stored: string | null = yield select(pushToken)
      if (!enabled || stored) continue
      yield call(registerForIOSMoengagePush)
      yield put(registerForNotification(token))
    }
  } finally {
    tokens.close()
  }
}

export function* watchNotificationRegistration() {
  yield all([
    takeLatest(registerForNotification, registerGenerator),
    takeLatest(deregisterNotification, deRegisterGenerator),
    takeLatest(listenPushRegistration, workerPushRegistration),
  ])
}
