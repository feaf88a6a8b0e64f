import { combineReducers } from '@/core/state/combineReducers'
import { signoutReducer } from '@/features/access/session/signout'
import { contactFormReducer, serviceRequestReducer } from '@/features/services/state'
import {
  accActivationOpsReducer,
  accountActivation,
  kycExpiry,
  requiredDocuments,
} from '@/features/customerStatus/state'
import { customizeReducer } from './customise/state'
import { relSummaryReducer, rewardsWidgetReducer } from '@/features/products/holdings/relationship'
import { productSummaryReducer } from '@/features/products/holdings/state'

/** The state of the home screens. */
export const dashboardReducer = combineReducers({
  widgets: combineReducers({
    relSummary: relSummaryReducer,
    rewards: rewardsWidgetReducer,
    productSummary: productSummaryReducer,
  }),
  customize: customizeReducer,
  signout: signoutReducer,
  contactForm: contactFormReducer,
  serviceRequest: serviceRequestReducer,
  kycStatus: kycExpiry.reducer,
  accountActivationStatus: accountActivation.reducer,
  requiredDocumentReducer: requiredDocuments.reducer,
  accActivationOps: accActivationOpsReducer,
})
