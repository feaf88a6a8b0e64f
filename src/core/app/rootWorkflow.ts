import { all, fork } from 'redux-saga/effects'
import { analyticsAndFeedbackWorkflow } from '@/core/analytics/dispatcher'
import { servicesRootWorkflow } from '@/core/analytics/servicesWorkflow'
import { countriesWorkflow } from '@/core/lists/countries'
import { searchListWorkflow } from '@/core/lists/searchList'
import { watchCommonStateWorkflow } from '@/core/state/commonWorkflow'
import { loginWorkflows } from '@/features/access/workflow'
import { watchAuthPhoneWorkflow, watchSignInWorkflow } from '@/features/access/loginSetup/workflow'
import { watchOTPWorkflow } from '@/features/access/otp/workflow'
import appStateSessionWorkflow, { watchExtendSession } from '@/features/access/session/workflow'
import { logoutWorkflow } from '@/features/access/session/signout'
import { watchTermsAndConditions } from '@/features/access/terms/termsAndConditions'
import { cardsWorkflow } from '@/features/cards/workflow'
import { dashboardWorkflows } from '@/features/dashboard/workflow'
import { watchDigitalAuthorization } from '@/features/digitalAuthorization/workflow'
import { offersDashboardWorkflow } from '@/features/oza/offersDashboard/workflow'
import { productsWorkflow } from '@/features/products/workflow'
import { keepRunning } from './keepRunning'

/** Every feature's watcher, a line each, started side by side for the life of the app. */
const watchers: (() => Generator)[] = [
  watchSignInWorkflow,
  watchOTPWorkflow,
  watchTermsAndConditions,
  watchAuthPhoneWorkflow,
  dashboardWorkflows,
  productsWorkflow,
  loginWorkflows,
  logoutWorkflow,
  watchCommonStateWorkflow,
  countriesWorkflow,
  searchListWorkflow,
  analyticsAndFeedbackWorkflow,
  servicesRootWorkflow,
  cardsWorkflow,
  appStateSessionWorkflow,
  watchExtendSession,
  offersDashboardWorkflow,
  watchDigitalAuthorization,
]

export function* rootWorkflow() {
  yield all(watchers.map((watcher) => fork(keepRunning, watcher)))
}
