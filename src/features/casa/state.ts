import { combineReducers } from 'redux'
import { otpEmail, otpGeneration } from './onboarding/contact/state'
import { ocrReducer } from './onboarding/identity/state'
import { casaOnboardingReducer } from './onboarding/state'

/** Current and savings accounts: the opening of a first one, and the services for those who have one. */
export const casaReducer = combineReducers({
  ocr: ocrReducer,
  otpGeneration: otpGeneration.reducer,
  otpEmail: otpEmail.reducer,
  onboarding: casaOnboardingReducer,
})
