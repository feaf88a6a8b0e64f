import { Platform } from 'react-native'
import { eventChannel, type EventChannel } from 'redux-saga'
import { all, call, fork, put, select, take, takeLatest } from 'redux-saga/effects'
import type { RootState } from '@/core/app/rootReducer'
import { buildConfig } from '@/core/config/buildConfig'
import { getUniqueId } from '@/core/device/deviceInfo'
import { getAndroidDeviceType } from '@/core/device/mobileServices'
import { listenPushRegistration, registerFailed, registerForNotification } from '@/core/device/pushRegistration'
import { isNotifiedHere, watchNotificationRegistration } from '@/core/device/pushRegistrationWorkflow'
import { watchAppReadinessWorkflow } from '@/core/device/readinessWorkflow'
import { setFirebasePerformaceEnabled } from '@/core/platform/httpMetric'
import * as push from '@/core/platform/push'
import { requestAppTrackingPermission } from '@/core/platform/tracking'
import { clearSigninLoader, Env, OS, setSigninLoader } from '@/core/state/appActions'
import { LOGOUT_FULLFILLED } from '@/core/state/globalActions'
import { getLoaderInfo } from '@/themes/signinLoaders'
import { analyticsLogin } from './analyticsActions'
import { checkForcedUpdate } from './appUpdate'
import { clientIdOf } from './clientId'
import { adjust } from './providers/adjust'
import { setAppDynamicsUserData, startAppDynamics } from './providers/appDynamics'
import { startAppsFlyer } from './providers/appsflyer'
import { firebaseSetUserProperties, setCrashlyticsCollectionEnabled, setCrashlyticsUserId } from './providers/firebase'
import { moengageLogin, moengageLogout, moengageSetUserAttribute, passTokenToSdk } from './providers/moengage'
import { initializeMoEngage } from './pushClicks'

function* workerFirebaseServices() {
  yield call(setFirebasePerformaceEnabled)
  yield call(setCrashlyticsCollectionEnabled)
}

let refreshedTokens: EventChannel<string> | undefined

/** Registers the phone's push token, and each new one. */
function* workerPushToken() {
  // Doesn't request the permission: some pages have done so already, and Android blocks it after a second refusal.
  const enabled: boolean = yield call(push.isNotificationPermissionEnabled)
  if (!enabled) return

  let registered = ''
  try {
    registered = yield call(push.getPushToken)
    passTokenToSdk(registered)
    yield put(registerForNotification(registered))
  } catch (error) {
    // The customer may have just switched notifications on, and the page waits for an outcome.
    yield put(registerFailed({ message: String(error) }))
  }
  refreshedTokens ??= eventChannel<string>(push.onPushToken)
  while (true) {
    const token: string = yield take(refreshedTokens)
    passTokenToSdk(token)
    // Android also reports it whenever it is fetched. By then a customer who wants no notifications may have signed in.
    if (token === registered || !(yield* isNotifiedHere())) continue
    registered = token
    yield put(registerForNotification(token))
  }
}

/** Whether the phone has only Huawei's services, whose advertising id is another one (OAID). */
function* hasOaid() {
  if (Platform.OS !== OS.Android) return false
  const type: string = yield call(getAndroidDeviceType)
  return type === 'HMS_DEVICE'
}

function* workerAdjustStart() {
  const oaid: boolean = yield call(hasOaid)
  if (oaid) adjust.readOaid(true)
  adjust.start({ environment: 'production' })
}

function* workerAdjustStop() {
  const oaid: boolean = yield call(hasOaid)
  if (oaid) adjust.readOaid(false)
  adjust.stop()
}

function* workerAppDynamics() {
  const watched = Platform.OS === OS.Android && buildConfig.ENV_NAME === Env.PROD
  if (watched) yield call(startAppDynamics)
}

const nobody = { hashedCif: 'UNAUTHORIZED', userType: '', segment: '' }

/** Sets the customer whose events follow. */
function* setCustomer(customer: typeof nobody) {
  yield call(firebaseSetUserProperties, customer)
  yield call(setCrashlyticsUserId, customer.hashedCif)
  yield call(setAppDynamicsUserData, 'hashedCif', customer.hashedCif)
  yield call(setAppDynamicsUserData, 'userSegment', customer.segment)
  yield call(setAppDynamicsUserData, 'userType', customer.userType)
}

function* workerAnalyticsLogin({ payload }: ReturnType<typeof analyticsLogin>) {
  const { hashedCif = nobody.hashedCif, userType = '', userSegments: segment = '' } = payload
  const customer = { hashedCif, userType, segment }
  yield* setCustomer(customer)
  yield call(moengageLogin, hashedCif)
  moengageSetUserAttribute(customer)
  yield call(sendPhoneData)
}

function* workerAnalyticsLogout() {
  moengageLogout()
  yield* setCustomer(nobody)
  yield call(sendPhoneData)
}

/** Sends the phone's data again, because MoEngage deletes it with the customer at a sign-out or another's sign-in. */
function* sendPhoneData() {
  yield* workerUserProperties()
  const enabled: boolean = yield call(push.isNotificationPermissionEnabled)
  if (enabled) passTokenToSdk(yield call(push.getPushToken))
}

function* workerUserProperties() {
  const deviceId: string = yield call(getUniqueId)
  const device = { countryCode: buildConfig.COUNTRY_CODE, clientId: clientIdOf(deviceId) }
  moengageSetUserAttribute(device)
  yield call(firebaseSetUserProperties, device)
}

function* workerSigninLoader() {
  const fetchDataTime = Date.now()
  const segment: string = yield select((state: RootState) => state.app.setup.userSegments)
  const loaderData = getLoaderInfo(segment)
  yield put(loaderData ? setSigninLoader({ loaderData, fetchDataTime }) : clearSigninLoader())
}

type Worker = (action: never) => unknown

/** Runs a worker for the newest action of a type. An error in it ends neither the watcher nor other workers. */
const runForLatest = (type: string, worker: Worker) =>
  takeLatest(type, function* guardedWorker(action: never) {
    try {
      yield call(worker as (action: unknown) => unknown, action)
    } catch (error) {
      if (buildConfig.ENV_NAME === Env.DEV) console.warn(`${type}: ${error}`)
    }
  })

export function* watchServicesWorkflow() {
  yield all([
    runForLatest('ENABLE_FIREBASE_SERVICES', workerFirebaseServices),
    runForLatest('ENABLE_MOENGAGE_SERVICES', initializeMoEngage),
    runForLatest('SET_FIREBASE_TOKEN_REFRESH', workerPushToken),
    runForLatest('ENABLE_ADJUST_SERVICES', workerAdjustStart),
    runForLatest('UNDO_ADJUST', workerAdjustStop),
    runForLatest('ENABLE_APPSFLYER_SERVICES', startAppsFlyer),
    runForLatest('ENABLE_APPD', workerAppDynamics),
    runForLatest(analyticsLogin.type, workerAnalyticsLogin),
    runForLatest(LOGOUT_FULLFILLED, workerAnalyticsLogout),
    runForLatest('CHECK_APP_UPDATE', checkForcedUpdate),
    runForLatest('SET_USER_PROPERTIES', workerUserProperties),
    runForLatest('REQUEST_APP_TRACKING_PERMISSION', requestAppTrackingPermission),
    runForLatest('LOADER_AS_PER_SEGMENT', workerSigninLoader),
  ])
}

export function* servicesRootWorkflow() {
  yield all([fork(watchServicesWorkflow), fork(watchAppReadinessWorkflow), fork(watchNotificationRegistration)])
  if (Platform.OS === OS.IOS) yield put(listenPushRegistration())
}
