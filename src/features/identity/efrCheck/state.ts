import type { Multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { kycExpiry } from '@/features/customerStatus/state'
import { documents } from '@/features/profile/docVault/state'
import type { LivenessPayload, SecretKey } from '../faceCheck/liveness'
import { kycProfile } from '../kyc/state'
import type { OcrProperties } from '../shared/documents'
import { EfrCheckLivenessCheckCodes } from './errors'

export const NonResidentStatus = { NON_RESIDENT: 'NR', RESIDENT: 'R' } as const

/** The identity authority's data about the customer. The KYC update compares it with the bank's record. */
export type ConfirmedIdentity = { designation?: string; visaSponsor?: string; addressProofRequired?: boolean }

const changesWhatIsDue = { refreshes: [kycExpiry, kycProfile, documents] }

export const efrCheckSecretKey = defineRead<void, SecretKey>(
  'GET_EFR_CHECK_TEMPORARY_SECRET_KEY',
  () => get(Endpoints.EFR_CHECK_TEMPORARY_SECRET_KEY),
  { types: { failure: 'GET_EFR_CHECK_TEMPORARY_SECRET_KEY_ERROR' } },
)

export const docUploadOcr = defineRead<Multipart, { data?: OcrProperties }>(
  'REQUEST_DOC_UPLOAD_OCR',
  (form) => post(Endpoints.UPLOAD_DOCUMENT_FOR_OCR, form),
  { needsData: false, types: { request: 'REQUEST_DOC_UPLOAD_OCR' } },
)

export const efrCheckConfirmIdentity = defineOrder<
  LivenessPayload & { emiratesIdNumber: string; eid: string },
  ConfirmedIdentity
>('EFR_CHECK_CONFIRM_IDENTITY', (identity) => post(Endpoints.EFR_CHECK_CONFIRM_IDENTITY, identity), {
  ...changesWhatIsDue,
  codes: Object.values(EfrCheckLivenessCheckCodes),
  types: { request: 'EFR_CHECK_CONFIRM_IDENTITY', failure: 'EFR_CHECK_CONFIRM_IDENTITY_ERROR' },
})

export const declareNonResident = defineOrder<{ residencyStatus: string }>(
  'REQUEST_DECLARE_NON_RESIDENT',
  (declaration) => post(Endpoints.EFR_CHECK_DECLARE_NON_RESIDENT, declaration),
  { ...changesWhatIsDue, types: { request: 'REQUEST_DECLARE_NON_RESIDENT' } },
)

export const efrJourneyReducer = combineReducers({
  ocrDocUpload: docUploadOcr.reducer,
  declareNonResident: declareNonResident.reducer,
  livenessCheck: combineReducers({ confirmIdentity: efrCheckConfirmIdentity.reducer }),
})
