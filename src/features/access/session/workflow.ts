import { all, call, put, select, takeLatest } from 'redux-saga/effects'
import type { RootState } from '@/core/app/rootReducer'
import { getBiometricInfo } from '@/core/device/deviceActions'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { get } from '@/core/network/requests'
import { notifyPageChange } from '@/core/navigation/pageChanges'
import { clearAuth, isApplying, isLoggedIn } from '@/core/network/tokens'
import { clearMaintenanceCheck, requestMaintenanceCheck } from '@/core/session/maintenance'
import { requestQuickBalanceAccountClear, requestSignInClear } from '@/core/session/sessionActions'
import {
  checkAppUpdate,
  clearRequestQuickBalance,
  clearSigninLoader,
  requestiOsAppTrackingPermission,
} from '@/core/state/appActions'
import { AppStateActions } from '@/core/state/appState'
import { clearValidatedSession, sessionExpired, validatedSession } from '@/core/state/globalActions'
import { defineAction, type RequestState } from '@/core/state/requestState'
import { getErrorDetails } from '@/core/utils/errorTexts'
import { signoutRequest } from './signout'

const LOADER_LIFETIME = 6 * 60 * 60

/** Whether the sign-in animation fetched at that time may still be shown. */
export const isLoaderDataCacheValid = (fetchTime: number | null) =>
  Boolean(fetchTime) && Math.floor((Date.now() - Number(fetchTime)) / 1000) < LOADER_LIFETIME

export const checkSession = () => makeNetworkCall(get(Endpoints.EXTEND_SESSION))

function* onForeground() {
  const fetchTime: number | null = yield select((state: RootState) => state.app.setup.lastLoaderFetchTime)
  if (!isLoaderDataCacheValid(fetchTime)) yield put(clearSigninLoader())
  yield put(requestiOsAppTrackingPermission())
  yield put(clearMaintenanceCheck())
  yield put(requestMaintenanceCheck())
  yield put(getBiometricInfo())
  yield put(checkAppUpdate())
  if (!isLoggedIn()) {
    // There is no session to check.
    yield put(validatedSession())
    return
  }
  try {
    yield call(checkSession)
    yield put(validatedSession())
  } catch (error) {
    // Without a network the customer stays on the page. Only an expired session leads away from it.
    yield put(sessionExpired(getErrorDetails(error, { handleInlineError: true })))
  }
  yield call(notifyPageChange)
}

/**
 * Quick balance, shown without a sign-in, ends when the app goes to the background. An application that was started
 * after it goes on.
 */
function* onBackground() {
  const { loading, response }: RequestState = yield select((state: RootState) => state.auth.quickBalance)
  if ((loading || response) && !isApplying()) {
    yield put(clearRequestQuickBalance())
    yield put(requestQuickBalanceAccountClear())
    yield put(signoutRequest())
    yield put(requestSignInClear())
    yield call(clearAuth)
  }
  yield put(clearValidatedSession())
}

export default function* appStateSessionWorkflow() {
  yield all([
    takeLatest(AppStateActions.FOREGROUND, onForeground),
    takeLatest(AppStateActions.BACKGROUND, onBackground),
  ])
}

/** Keeps the session alive while the customer uses a page that sends no requests. */
export const sessionExtend = defineAction('SESSION_EXTEND_REQUEST')

function* extendSessionSelect() {
  try {
    yield call(checkSession)
  } catch {
    // No caller waits for this. An expired session is reported elsewhere.
  }
}

export function* watchExtendSession() {
  yield takeLatest(sessionExtend.type, extendSessionSelect)
}
