import { fork } from 'redux-saga/effects'
import { watchDashboardWorkflow } from './customise/workflow'

export function* dashboardWorkflows() {
  yield fork(watchDashboardWorkflow)
}
