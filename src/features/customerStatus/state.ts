import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

/** What of the customer's data is due; an empty record when nothing is. */
export type KycStatus = {
  expiryType?: string
  /** The customer is to confirm who it is by a face check. */
  enableLiveness?: boolean
  /** How pressing it is. */
  category?: string
  kycExpiryDate?: number | string
  expiredDays?: number
}

/** The home asks by itself: nobody waits for these answers, so their errors interrupt nobody. */
const quiet = { needsData: true, handleInlineError: true }

export const kycExpiry = defineRead<void, KycStatus>('KYC_EXPIRY', () => get(Endpoints.KYC_EXPIRY_STATUS), quiet)
export const { request: kycExpiryRequest } = kycExpiry

/** How far the bank has come with opening the customer's first account. */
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

/** A question of the bank about a new account, with what the customer answered. */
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
