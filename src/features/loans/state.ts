import type { UnknownAction } from 'redux'
import { combineReducers } from '@/core/state/combineReducers'
import {
  checkCustomerReference,
  fetchApprovedCompanies,
  fetchBankNames,
  fetchCustomerDetail,
  fetchPopulateCustomer,
  fetchProfessions,
  getCustomerLocation,
  submitAccountDetail,
  submitCustomerReference,
  submitEmploymentDetail,
  submitPersonalDetail,
  submitPromoCode,
} from './application/state'
import {
  getNTBJourneyStatus,
  getProductType,
  newToBankReducers,
  sendKFS,
  submitProductSelection,
} from './newToBank/state'
import { configureOfferReducer } from './offer/state'
import { postponementReducer } from './postponement/state'
import { clearPersonalLoanJourney, sharedReducer } from './shared/state'

const loansCommonReducer = combineReducers({
  banks: fetchBankNames.reducer,
  companies: fetchApprovedCompanies.reducer,
  professions: fetchProfessions.reducer,
})

const application = combineReducers({
  shared: sharedReducer,
  onBoarding: combineReducers({
    getCustomerDetail: fetchCustomerDetail.reducer,
    getPopulateCustomer: fetchPopulateCustomer.reducer,
    submitPromoCode: submitPromoCode.reducer,
    getCustomerLocation: getCustomerLocation.reducer,
    getNTBJourneyStatus: getNTBJourneyStatus.reducer,
    productSelection: submitProductSelection.reducer,
    getProductType: getProductType.reducer,
    sendKFS: sendKFS.reducer,
  }),
  personalDetail: combineReducers({ submitPersonalDetail: submitPersonalDetail.reducer }),
  employmentCapture: combineReducers({ submitEmploymentDetail: submitEmploymentDetail.reducer }),
  accountDetail: combineReducers({ submitAccountDetail: submitAccountDetail.reducer }),
  customerReference: combineReducers({
    customerReferenceStatus: checkCustomerReference.reducer,
    submitCustomerReference: submitCustomerReference.reducer,
  }),
  configureOffer: configureOfferReducer,
  ...newToBankReducers,
  postponement: postponementReducer,
})

const personalLoanJourneyReducer = (state: ReturnType<typeof application> | undefined, action: UnknownAction) =>
  application(clearPersonalLoanJourney.match(action) ? undefined : state, action)

export const loansReducer = combineReducers({
  common: loansCommonReducer,
  personalLoanJourney: personalLoanJourneyReducer,
})
