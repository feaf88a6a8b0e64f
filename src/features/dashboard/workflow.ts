import { all, fork } from 'redux-saga/effects'
import { watchSignoutWorkflow } from '@/features/access/session/signout'
import { watchCharities } from '@/features/charities/workflow'
import {
  watchAccActivationOps,
  watchAccountActivationStatusWorkflow,
  watchKycExpiryWorkflow,
} from './activation/workflow'
import { watchDashboardWorkflow } from './customise/workflow'
import { watchRelSummaryWorkflow, watchWidgetRewardsWorkflow } from './relationship/workflow'
import { watchProductSummaryWorkflow } from './summary/workflow'

export function* dashboardWorkflows() {
  yield all([
    fork(watchCharities),
    fork(watchSignoutWorkflow),
    fork(watchWidgetRewardsWorkflow),
    fork(watchDashboardWorkflow),
    fork(watchRelSummaryWorkflow),
    fork(watchProductSummaryWorkflow),
    fork(watchKycExpiryWorkflow),
    fork(watchAccountActivationStatusWorkflow),
    fork(watchAccActivationOps),
  ])
}
