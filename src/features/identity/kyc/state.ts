import type { UnknownAction } from 'redux'
import type { Multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction, requestedAs } from '@/core/state/requestState'
import { kycExpiry } from '@/features/customerStatus/state'
import { getDeclarations } from '../declarations/state'
import { type BankProfile, type KycReading, type Profile, transformData } from './profile'

/** The account holder that a request is about. */
type OfProfile = { profileId: string }
export const postFor = (url: string, profileId: string, body: unknown) => ({
  ...post(url, body),
  params: { profileId },
})
const upload =
  (url: string) =>
  ({ form, profileId }: OfProfile & { form: Multipart }) =>
    postFor(url, profileId, form)

export const kycProfile = defineRead<void, Profile[]>('KYC_PROFILE', () => get(Endpoints.KYC_FETCH_CUSTOMER_PROFILE), {
  types: { failure: 'KYC_PROFILE_ERROR' },
  response: ({ data }: { data?: BankProfile }) => data && transformData(data),
  needsData: true,
})

export type Company = { companyName: string; companyCode?: string }
export const companies = defineRead<void, { companyList?: Company[] }>('KYC_COMPANIES', () =>
  get(Endpoints.KYC_LIST_OF_COMPANIES),
)

export const ocrDocUpload = defineRead<OfProfile & { form: Multipart }, KycReading>(
  'REQUEST_OCR_DOC_UPLOAD',
  upload(Endpoints.KYC_UPLOAD_DOC_OCR),
  { ...requestedAs('REQUEST_OCR_DOC_UPLOAD'), needsData: false },
)

/** Sends the customer's corrections of what was read from a document. */
export const editDocument = defineOrder<OfProfile & { documentKey: DocumentKey; editedOCRData: KycReading }>(
  'REQUEST_EDIT_DOC',
  ({ profileId, ...edit }) => postFor(Endpoints.KYC_EDIT_DOCUMENT, profileId, edit),
  requestedAs('REQUEST_EDIT_DOC'),
)

export const addressUpload = defineOrder(
  'ADDRESS_PROOF_UPLOAD',
  upload(Endpoints.KYC_ADDRESS_PROOF_SUBMIT),
  requestedAs('ADDRESS_PROOF_UPLOAD'),
)

export type KycReceipt = { referenceNumber?: string }
export const submitKyc = defineOrder<OfProfile & { record: object }, KycReceipt>(
  'SUBMIT_KYC',
  ({ profileId, record }) => postFor(Endpoints.KYC_SUBMIT, profileId, record),
  { ...requestedAs('SUBMIT_KYC'), refreshes: [kycProfile, kycExpiry, getDeclarations] },
)

/** Starts the update of an account holder and drops the answers about any other one. */
export const setActiveProfile = defineAction<Profile>('SET_ACTIVE_PROFILE')
export const updateActiveProfile = defineAction<Partial<Profile>>('UPDATE_ACTIVE_PROFILE')
export const clearActiveProfile = defineAction('CLEAR_ACTIVE_PROFILE')
export const beginsAnew = (action: UnknownAction) => setActiveProfile.match(action) || clearActiveProfile.match(action)

function activeProfile(state: Profile | null = null, action: UnknownAction): Profile | null {
  if (setActiveProfile.match(action)) return action.payload
  if (updateActiveProfile.match(action)) return state && { ...state, ...action.payload }
  return clearActiveProfile.match(action) ? null : state
}

export type DocumentKey = 'EIDA' | 'VISA' | 'PASSPORT' | 'SPONSOREID' | 'SPONSORVISA'

export const kycReducer = combineReducers({
  kycProfile: kycProfile.reducer,
  activeProfile: combineReducers({ activeProfile }),
  ocrDocUpload: ocrDocUpload.reducer,
  editDocument: editDocument.reducer,
  addressUpload: addressUpload.reducer,
  submitKyc: submitKyc.reducer,
})
