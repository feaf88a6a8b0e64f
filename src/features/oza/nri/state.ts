import type { Multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { bareTypes } from '@/core/state/requestState'

export type OpenNriResponseStatus = 'INITIATED' | 'ACTIVATED' | 'REJECTED' | 'EXPIRED' | 'error'

export type NRIPhase2Status =
  | 'ACTIVE'
  | 'STREAMING_FINISHED'
  | 'AGENT_VERIFIED'
  | 'AUDITOR_REJECTED'
  | 'FAILED'
  | 'ACCOUNT_INITATED'
  | 'API_CALLED'
  | 'ONBOARDING_STARTED'
  | 'ONBOARDING_FINISHED'
  | 'ACTIVATED'
  | 'CREATED'
  | 'REJECTED'
  | 'INITIATED'

/** An account at the partner bank. `city` and `state` belong to its branch. */
export type NriAccount = Partial<Record<'number' | 'name' | 'city' | 'state' | 'uaeAddress' | 'ifscCode', string>>
export type Phase1Account = NriAccount & { status?: OpenNriResponseStatus }
export type Phase2Account = NriAccount & { customerStatus?: NRIPhase2Status; accountStatus?: NRIPhase2Status }
export type Phase1Eligibility = { eligible?: boolean; account?: Phase1Account }
export type Phase2Eligibility = { eligible?: boolean; account?: Phase2Account[] }

export type Branch = { ifscCode: string; name: string; city?: string; state?: string }
export const branchTitle = ({ name, city }: Branch) => [name, city].filter(Boolean).join(', ')

export type Application = Record<'address' | 'city' | 'state' | 'pinCode' | 'mobile' | 'ifscCode', string>

const bare = (name: string) => ({ types: bareTypes(name, `${name}_CLEAR`) })
const failsAsError = (name: string) => ({ types: { failure: `${name}_ERROR` } })

export const fetchNriBranches = defineRead<void, Branch[]>(
  'FETCH_NRI_BRANCHES',
  () => get(Endpoints.OZA_NRI_GET_BRANCHES),
  bare('FETCH_NRI_BRANCHES'),
)

export const fetchNriEligibility = defineRead<void, Phase1Eligibility>(
  'FETCH_NRI_ELIGIBILITY',
  () => get(Endpoints.OZA_NRI_ELIGIBILITY),
  bare('FETCH_NRI_ELIGIBILITY'),
)

export const fetchNriEligibilityPhase2 = defineRead<void, Phase2Eligibility>(
  'FETCH_NRI_ELIGIBILITY_PHASE2',
  () => get(Endpoints.OZA_NRI_PHASE2_ELIGIBILITY),
  {
    types: {
      request: 'FETCH_NRI_ELIGIBILITY_PHASE2',
      success: 'FETCH_NRI_ELIGIBILITY_SUCCESS_PHASE2',
      failure: 'FETCH_NRI_ELIGIBILITY_ERROR_PHASE2',
      clear: 'FETCH_NRI_ELIGIBILITY_CLEAR_PHASE2',
    },
  },
)

/** No screen waits for this email. The app shows a failure. */
export const sendKeyFact = defineRead(
  'SEND_NRI_KEYFACT',
  () => post(Endpoints.OZA_NRI_SEND_KEYFACT_EMAIL),
  bare('SEND_NRI_KEYFACT'),
)

export const openNRIAccount = defineOrder<Application, { reference?: string }>(
  'OPEN_NRI_ACCOUNT',
  (application) => post(Endpoints.OZA_NRI_CREATE_ACCOUNT, application),
  { ...bare('OPEN_NRI_ACCOUNT'), refreshes: [fetchNriEligibility] },
)

/**
 * Whether the customer already has an account at the partner bank and has to apply there. For others the response may
 * be empty.
 */
export const nriDedupe = defineRead<void, { isCustomer?: boolean }>(
  'NRI_DEDUPE',
  () => get(Endpoints.OZA_NRI_DEDUPE_ACCOUNTS),
  { ...failsAsError('NRI_DEDUPE'), needsData: false },
)

/** The error codes of failed checks. */
export const NRIACCOUNTCREATION = [
  'NRI_KYC_EXPIRY',
  'NRI_EID_EXPIRY',
  'NRI_VISA_EXPIRY',
  'MOI_CERTIFICATE_EXPIRY',
  'NRI_PASSPORT_EXPIRY',
  'NRI_BLACKLIST_STATUS',
  'NRI_COMMON_ERROR',
]

type Checks = { data?: { errorCode?: string; errorId?: string } }

/**
 * A failed check has an error code, in a refusal or in a successful response. Without a code all checks have passed.
 */
export const nriBankPrecheck = defineRead('NRI_BANK_PRECHECK', () => post(Endpoints.OZA_NRI_ACCOUNTS_PRECHECKS), {
  ...failsAsError('NRI_BANK_PRECHECK'),
  needsData: false,
  codes: NRIACCOUNTCREATION,
  response: (body?: Checks) => {
    const errorCode = body?.data?.errorCode || body?.data?.errorId
    if (errorCode) throw { errorCode }
    return {}
  },
})

/** Applies with the photos. Without them it resumes an open application. */
export const nriBankVkycUrl = defineOrder<Multipart, { redirect_url?: string }>(
  'NRI_BANK_VKYC_URL',
  (form) => post(Endpoints.OZA_NRI_VKYC_ACCOUNT, form),
  { ...failsAsError('NRI_BANK_VKYC_URL'), codes: NRIACCOUNTCREATION, refreshes: [fetchNriEligibilityPhase2] },
)

// Both are sent before the customer adds a new account as a beneficiary. Only a refusal prevents that.

export const fetchNriActivationStatus = defineRead(
  'FETCH_NRI_TRACKER_STATUS',
  () => post(Endpoints.OZA_NRI_ACTIVATION_STATUS),
  { ...bare('FETCH_NRI_TRACKER_STATUS'), needsData: false },
)

export const fetchNriActivationStatusPhase2 = defineRead(
  'FETCH_NRI_TRACKER_PHASE2_STATUS',
  () => post(Endpoints.OZA_NRI_PHASE2_ACTIVATION_STATUS),
  { ...bare('FETCH_NRI_TRACKER_PHASE2_STATUS'), needsData: false },
)

export const ozaNriReducer = combineReducers({
  getNriBranches: fetchNriBranches.reducer,
  nriCreateAccount: openNRIAccount.reducer,
  nriEligibility: fetchNriEligibility.reducer,
  nriEligibilityPhase2: fetchNriEligibilityPhase2.reducer,
  nriSendKeyFact: sendKeyFact.reducer,
  nriDedupeBanks: nriDedupe.reducer,
  nriPrecheckBank: nriBankPrecheck.reducer,
  nriVkycUrlBankReducer: nriBankVkycUrl.reducer,
  nriActivationStatus: fetchNriActivationStatus.reducer,
  nriActivationStatusPhase2: fetchNriActivationStatusPhase2.reducer,
})
