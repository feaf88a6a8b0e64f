import { all, fork } from 'redux-saga/effects'
import { watchDashboardWorkflow } from './customise/workflow'
import { watchProductSummaryWorkflow } from './summary/workflow'

export function* dashboardWorkflows() {
  yield all([fork(watchDashboardWorkflow), fork(watchProductSummaryWorkflow)])
}
