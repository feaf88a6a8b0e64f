import { fork, put, takeEvery } from 'redux-saga/effects'
import { SIGN_IN_COMPLETED } from '@/core/state/globalActions'
import { isOzaApp } from '@/core/utils/segments'
import { accLoanDep, prefetched, cards } from '@/features/products/holdings/state'
import { watchDashboardWorkflow } from './customise/workflow'

/** Fetches accounts and cards before the home mounts, because customers want to see them first. */
function* fetchAhead() {
  // The digital brand has another home.
  if (isOzaApp()) return
  for (const { request } of [accLoanDep, cards]) {
    prefetched.add(request.type)
    yield put(request())
  }
}

export function* dashboardWorkflows() {
  yield takeEvery(SIGN_IN_COMPLETED, fetchAhead)
  yield fork(watchDashboardWorkflow)
}
