import { all } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { accountSummary, ibanValidation, mobileNumber, ozaAccount } from './commonState'
import { watchRequest } from './requestWorkflow'

export function* watchCommonStateWorkflow() {
  yield all([
    watchRequest(accountSummary, (identifier) => ({
      method: 'GET',
      url: Endpoints.ACCOUNT_DETAIL_ENDPOINT.replace('accountNumber', encodeURIComponent(identifier)),
    })),
    watchRequest(mobileNumber, () => ({ method: 'GET', url: Endpoints.GET_MOBILE_NUMBER })),
    watchRequest(ozaAccount, () => ({ method: 'GET', url: Endpoints.GET_OZA_ACCOUNT })),
    watchRequest(ibanValidation, ({ accountNumber, serviceTypeCode = '' }) => ({
      method: 'POST',
      url: Endpoints.FETCH_IBAN_DETAILS_ENDPOINT,
      data: { accountNumber, serviceTypeCode },
    })),
  ])
}
