import { all, call, delay, put, takeLatest } from 'redux-saga/effects'
import { changeLanguage, isRightToLeft } from '@/core/i18n/texts'
import { isLayoutRightToLeft, setLayoutDirection } from '@/core/platform/layoutDirection'
import { restartApp } from '@/core/platform/restart'
import type { selectLanguage } from '@/core/state/appActions'
import { getBiometricProfile } from './biometrics'
import { setAndroidDeviceType, setBiometricInfo, setDeviceInfo, setReferer, setupAppReadiness } from './deviceActions'
import { getDeviceInfo } from './deviceInfo'
import { getAndroidDeviceType, getReferer } from './mobileServices'

/** Sets the layout direction of the selected language. If it changes, the app must restart. */
function* workerLanguage({ lang }: ReturnType<typeof selectLanguage>) {
  if (lang) {
    // Also if the direction is the same, so that it stays when the phone's own language changes.
    yield call(setLayoutDirection, isRightToLeft(lang))
    if (isRightToLeft(lang) !== isLayoutRightToLeft()) {
      yield delay(1000)
      yield call(restartApp)
    } else yield call(changeLanguage, lang)
  }
  yield put(setupAppReadiness({ langReady: true }))
}

function* workerBiometrics() {
  const profile: Awaited<ReturnType<typeof getBiometricProfile>> = yield call(getBiometricProfile)
  yield put(setBiometricInfo(profile))
  yield put(setupAppReadiness({ biometricReady: true }))
}

function* workerDevice() {
  const info: Awaited<ReturnType<typeof getDeviceInfo>> = yield call(getDeviceInfo)
  yield put(setDeviceInfo(info))
  yield put(setupAppReadiness({ deviceReady: true }))
}

function* workerReferer() {
  const referer: string = yield call(getReferer)
  yield put(setReferer(referer))
}

function* workerAndroidDeviceType() {
  const kind: Awaited<ReturnType<typeof getAndroidDeviceType>> = yield call(getAndroidDeviceType)
  yield put(setAndroidDeviceType(kind))
}

export function* watchAppReadinessWorkflow() {
  yield all([
    takeLatest('SELECT_LANGUAGE', workerLanguage),
    takeLatest('GET_REFERER', workerReferer),
    takeLatest('GET_BIOMETRIC_INFO', workerBiometrics),
    takeLatest('GET_DEVICE_INFO', workerDevice),
    takeLatest('GET_ANDROID_DEVICE_TYPE', workerAndroidDeviceType),
  ])
}
