import { fork, put, takeEvery } from 'redux-saga/effects'
import { CUSTOMER_LET_IN } from '@/core/state/globalActions'
import { isOzaApp } from '@/core/utils/segments'
import { accLoanDep, askedAhead, cards } from '@/features/products/holdings/state'
import { watchDashboardWorkflow } from './customise/workflow'

/** Customers come for their accounts and cards: the bank is asked for them before the home is drawn. */
function* askAhead() {
  // The digital brand has another home.
  if (isOzaApp()) return
  for (const { request } of [accLoanDep, cards]) {
    askedAhead.add(request.type)
    yield put(request())
  }
}

export function* dashboardWorkflows() {
  yield takeEvery(CUSTOMER_LET_IN, askAhead)
  yield fork(watchDashboardWorkflow)
}
