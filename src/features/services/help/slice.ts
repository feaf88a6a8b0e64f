import { combineReducers } from 'redux'
import { contactCategories, escalateComplaint, requestComplaint, trackComplaint } from '../complaints/state'
import { authenticateService, serviceDetails, serviceOptions, submitServiceRequest } from '../serviceRequests/state'

export const contactFormReducer = combineReducers({
  ContactFormCategories: contactCategories.reducer,
  requestComplaint: requestComplaint.reducer,
  trackComplaint: trackComplaint.reducer,
  escalateComplaint: escalateComplaint.reducer,
  requestService: serviceOptions.reducer,
  authenticateService: authenticateService.reducer,
})

export const serviceRequestReducer = combineReducers({
  serviceDetails: serviceDetails.reducer,
  submitServiceRequest: submitServiceRequest.reducer,
})
