import { all } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { watchRequest } from '@/core/state/requestWorkflow'
import { accFlag, accountActivation, kycExpiry, questionnaire, requiredDocuments } from './state'

/** The home asks by itself: nobody waits for these answers, so their errors interrupt nobody. */
const quiet = { needsData: true, handleInlineError: true }
const needsData = { needsData: true }

export function* watchKycExpiryWorkflow() {
  yield watchRequest(kycExpiry, () => get(Endpoints.KYC_EXPIRY_STATUS), quiet)
}

export function* watchAccountActivationStatusWorkflow() {
  yield all([
    watchRequest(accountActivation, () => get(Endpoints.ACCOUNT_ACTIVATION_STATUS), quiet),
    watchRequest(requiredDocuments, () => get(Endpoints.EFR_FETCH_STATUS_ENDPOINT), needsData),
  ])
}

export function* watchAccActivationOps() {
  yield all([
    watchRequest(accFlag, (flag) => post(Endpoints.UPDATE_ACC_FLAG, flag), needsData),
    watchRequest(
      questionnaire,
      (answers) => post(Endpoints.ACCOUNT_ACTIVATION_QUESTIONAIRE_SUBMISSION, answers),
      needsData,
    ),
  ])
}
