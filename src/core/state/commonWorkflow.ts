import { all } from 'redux-saga/effects'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { accountSummary, ibanValidation, mobileNumber, ozaAccount } from './commonState'
import { watchRequest } from './requestWorkflow'

export function* watchCommonStateWorkflow() {
  yield all([
    watchRequest(accountSummary, (identifier) =>
      get(fillPath(Endpoints.ACCOUNT_DETAIL_ENDPOINT, 'accountNumber', identifier)),
    ),
    watchRequest(mobileNumber, () => get(Endpoints.GET_MOBILE_NUMBER)),
    watchRequest(ozaAccount, () => get(Endpoints.GET_OZA_ACCOUNT)),
    watchRequest(ibanValidation, ({ accountNumber, serviceTypeCode = '' }) =>
      post(Endpoints.FETCH_IBAN_DETAILS_ENDPOINT, { accountNumber, serviceTypeCode }),
    ),
  ])
}
