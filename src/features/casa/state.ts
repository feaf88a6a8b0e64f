import { combineReducers } from '@/core/state/combineReducers'
import { certificateReducers } from './certificates/state'
import { closureReducers } from './closure/state'
import { depositReducers } from './deposits/state'
import { setLetterRequestDataReducer } from './letters/state'
import { newAccountReducers } from './newAccount/state'
import { otpEmail, otpGeneration } from './onboarding/contact/state'
import { ocrReducer } from './onboarding/identity/state'
import { casaOnboardingReducer } from './onboarding/state'
import { requestChequeBookReducer, requestPaperStatementsReducer } from './chequesAndStatements/state'
import { casaCommonReducer } from './shared/state'

/** CASA stands for current and savings accounts: opening a first one, and the services for existing ones. */
export const casaReducer = combineReducers({
  ocr: ocrReducer,
  otpGeneration: otpGeneration.reducer,
  otpEmail: otpEmail.reducer,
  onboarding: casaOnboardingReducer,
  casaCommon: casaCommonReducer,
  chequeBook: requestChequeBookReducer,
  paperStatements: requestPaperStatementsReducer,
  letterRequestData: setLetterRequestDataReducer,
  ...newAccountReducers,
  ...depositReducers,
  ...certificateReducers,
  ...closureReducers,
})
