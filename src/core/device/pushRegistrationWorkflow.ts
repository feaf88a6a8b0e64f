import { Platform } from 'react-native'
import { eventChannel } from 'redux-saga'
import { call, put, select, take, takeEvery, takeLatest } from 'redux-saga/effects'
import { analyticsLogin } from '@/core/analytics/analyticsActions'
import { registerForIOSMoengagePush } from '@/core/analytics/providers/moengage'
import type { RootState } from '@/core/app/rootReducer'
import { isNotificationPermissionEnabled, onPushToken } from '@/core/platform/push'
import { type SessionInfo, selectSession } from '@/core/session/sessionActions'
import { firebaseTokenListener } from '@/core/state/appActions'
import { deregisterNotification, listenPushRegistration, register, registerForNotification } from './pushRegistration'

const pushToken = (state: RootState) => state.app.setup.pushToken
const session = (state: RootState) => state.auth.sessionInfo.selectedItem
const thisPhone = (state: RootState) => state.device.info?.deviceId ?? ''

/** Registers the first token that iOS reports. Later ones are ignored, because one is registered then. */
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

/** Stores in the session which phone the bank notifies. */
function* workerRegistered({ type }: { type: string }) {
  const customer: SessionInfo | null = yield select(session)
  if (!customer) return
  const deviceId: string = yield select(thisPhone)
  yield put(selectSession({ deviceIdRegisteredForPushNotify: type === register.success.type ? deviceId : '' }))
}

/** Whether the customer wants notifications on this phone. */
export function* isNotifiedHere() {
  const customer: SessionInfo | null = yield select(session)
  const deviceId: string = yield select(thisPhone)
  return Boolean(deviceId) && customer?.deviceIdRegisteredForPushNotify === deviceId
}

/** Registers the phone's current token again, as it may have changed. On iOS the registered one stays. */
function* workerSignedIn() {
  const isNotified = yield* isNotifiedHere()
  if (isNotified && Platform.OS !== 'ios') yield put(firebaseTokenListener())
}

export function* watchNotificationRegistration() {
  yield takeLatest(listenPushRegistration, workerPushRegistration)
  yield takeEvery([register.success, deregisterNotification.success], workerRegistered)
  yield takeLatest(analyticsLogin, workerSignedIn)
}
