import { all, fork } from 'redux-saga/effects'
import { watchSignoutWorkflow } from '@/features/access/session/signout'
import { watchCharities } from '@/features/charities/workflow'
import {
  watchAccActivationOps,
  watchAccountActivationStatusWorkflow,
  watchKycExpiryWorkflow,
} from '../activation/workflow'
import { watchDashboardWorkflow } from '../customise/workflow'
import { watchRelSummaryWorkflow, watchWidgetRewardsWorkflow } from '../relationship/workflow'
import { watchProductSummaryWorkflow } from '../summary/workflow'

const watchers: (() => Generator)[] = [
  watchCharities,
  watchSignoutWorkflow,
  watchWidgetRewardsWorkflow,
  watchDashboardWorkflow,
  watchRelSummaryWorkflow,
  watchProductSummaryWorkflow,
  watchKycExpiryWorkflow,
  watchAccountActivationStatusWorkflow,
  watchAccActivationOps,
]

export function* dashboardWorkflows() {
  yield all(watchers.map((watcher) => fork(watcher)))
}
