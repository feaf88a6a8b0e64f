import { combineReducers } from '@/core/state/combineReducers'
import { contactCategories, escalateComplaint, requestComplaint, trackComplaint } from './complaints/state'
import {
  requestAuthenticateService,
  requestServiceDetails,
  requestServiceOptions,
  submitServiceRequest,
} from './serviceRequests/state'

export const contactFormReducer = combineReducers({
  ContactFormCategories: contactCategories.reducer,
  requestComplaint: requestComplaint.reducer,
  trackComplaint: trackComplaint.reducer,
  escalateComplaint: escalateComplaint.reducer,
  requestService: requestServiceOptions.reducer,
  authenticateService: requestAuthenticateService.reducer,
})

export const serviceRequestReducer = combineReducers({
  serviceDetails: requestServiceDetails.reducer,
  submitServiceRequest: submitServiceRequest.reducer,
})
