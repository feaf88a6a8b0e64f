import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

/** The customer's data that needs an update. Empty if there is none. */
export type KycStatus = {
  expiryType?: string
  /** The customer has to pass a face check. */
  enableLiveness?: boolean
  /** How urgent the update is. */
  category?: string
  kycExpiryDate?: number | string
  expiredDays?: number
}

/** The home page sends these requests automatically, so their errors aren't shown. */
const quiet = { needsData: true, handleInlineError: true }

export const kycExpiry = defineRead<void, KycStatus>('KYC_EXPIRY', () => get(Endpoints.KYC_EXPIRY_STATUS), quiet)
export const { request: kycExpiryRequest } = kycExpiry

/** The progress of opening the customer's first account. */
type ActivationStatus = {
  state?: string
  accountNo?: string
  courierCode?: string
  [field: string]: unknown
}

export const accountActivation = defineRead<void, ActivationStatus>(
  'ACCOUNT_ACTIVATION_STATUS',
  () => get(Endpoints.ACCOUNT_ACTIVATION_STATUS),
  quiet,
)
export const { request: accountActivationStatusRequest } = accountActivation

export type RequiredDocuments = { efrJourneyFlow?: string; appRefId?: string; sponsorDocumentsRequired?: boolean }

export const requiredDocuments = defineRead<void, RequiredDocuments>(
  'REQUIRED_DOCUMENT_STATUS',
  () => get(Endpoints.EFR_FETCH_STATUS_ENDPOINT),
  { needsData: true },
)

const accFlag = defineOrder<Record<string, unknown>, unknown>('UPDATE_ACC_FLAG', (flag) =>
  post(Endpoints.UPDATE_ACC_FLAG, flag),
)

/** The bank's question about a new account, with the customer's answer. */
type ClarificationQuestion = Record<string, unknown>

type Questionnaire = { accountNumber: string; questionAnswerDtos: ClarificationQuestion[] }

export const questionnaire = defineOrder<Questionnaire, unknown>(
  'QUESTIONAIRE_SUBMIT',
  (answers) => post(Endpoints.ACCOUNT_ACTIVATION_QUESTIONAIRE_SUBMISSION, answers),
  { needsData: true, refreshes: [accountActivation] },
)

export const accActivationOpsReducer = combineReducers({
  updateAccFlagStatus: accFlag.reducer,
  questionaireSubmissionStatus: questionnaire.reducer,
})
