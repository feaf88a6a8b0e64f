import { eventChannel } from 'redux-saga'
import { call, put, select, take, takeLatest } from 'redux-saga/effects'
import { registerForIOSMoengagePush } from '@/core/analytics/providers/moengage'
import type { RootState } from '@/core/app/rootReducer'
import { isNotificationPermissionEnabled, onPushToken } from '@/core/platform/push'
import { listenPushRegistration, registerForNotification } from './pushRegistration'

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
  yield takeLatest(listenPushRegistration, workerPushRegistration)
}
