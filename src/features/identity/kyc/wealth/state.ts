import type { UnknownAction } from 'redux'
import type { LocalFile } from '@/core/files/fileTypes'
import { multipart } from '@/core/files/multipart'
import type { KeyIn } from '@/core/i18n/textKeys'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { type NetWealth, type Property, WealthInfoType } from '@/features/applicant/wealth/wealth'
import { beginsAnew, postFor } from '../state'

/** Amounts are in dirhams. */
export type SowDetails = Partial<Record<WealthInfoType, { assetValue: number; assetType?: string }>> & {
  properties?: Property[]
  netWealth?: (NetWealth & { name: string })[]
}
export type Thresholds = Partial<
  Record<'goldNetWealth' | 'pvtNetWealth' | 'goldTotalAssets' | 'pvtTotalAssets' | 'realEstate' | 'others', number>
>
export type UploadedDocument = { type: KeyIn<'codes.kyc.sow.netWealth'>; documentName: string; file: LocalFile }

/** The parts of the last declaration that have the current format. */
export const declarationIn = (stored: object = {}): SowDetails =>
  Object.fromEntries(
    Object.entries(stored).filter(([name, value]) =>
      name in WealthInfoType ? Number.isFinite(value?.assetValue) : Array.isArray(value),
    ),
  )

export const fetchSowDetails = defineRead<{ id: string }, SowDetails>(
  'REQUEST_SOW',
  ({ id }) => get(fillPath(Endpoints.SOW_DETAILS, { id })),
  { types: { request: 'REQUEST_SOW' }, response: ({ data }: { data?: object }) => declarationIn(data) },
)
export const fetchSowThreshold = defineRead<void, Thresholds>(
  'REQUEST_SOW_THRESHOLD',
  () => get(Endpoints.SOW_THRESHOLD),
  {
    types: { request: 'REQUEST_SOW_THRESHOLD' },
    // Limits that the bank doesn't send have defaults in the app.
    needsData: false,
  },
)

/** A document of an account holder. */
type DocumentReference = { profileId: string; documentName: string }
export const uploadAdditionalDoc = defineOrder<DocumentReference & { file: LocalFile }>(
  'REQUEST_ADDITIONAL_DOC_UPLOAD',
  ({ profileId, documentName, file }) =>
    postFor(Endpoints.KYC_ADDRESS_PROOF_SUBMIT, profileId, multipart({ documentType: 'SOW', documentName, file })),
  { types: { request: 'REQUEST_ADDITIONAL_DOC_UPLOAD' } },
)
export const deleteAdditionalDoc = defineOrder<DocumentReference>(
  'REQUEST_ADDITIONAL_DOC_DELETE',
  ({ profileId, documentName }) => postFor(Endpoints.KYC_DELETE_FILE, profileId, { documentType: 'SOW', documentName }),
  { types: { request: 'REQUEST_ADDITIONAL_DOC_DELETE' } },
)

export const setSowDetails = defineAction<SowDetails>('SET_SOW_DETAILS_COMMON')
export const setUploadedDocsList = defineAction<UploadedDocument[]>('SET_DOC_LIST')

function sowDetails(state: SowDetails = {}, action: UnknownAction): SowDetails {
  if (setSowDetails.match(action)) return { ...state, ...action.payload }
  return beginsAnew(action) ? {} : state
}

function uploadedDocuments(state: UploadedDocument[] = [], action: UnknownAction) {
  if (setUploadedDocsList.match(action)) return action.payload
  return beginsAnew(action) ? [] : state
}

export const uiViewReducer = combineReducers({
  sow: combineReducers({
    fetch: fetchSowDetails.reducer,
    thresholds: fetchSowThreshold.reducer,
    sowDetails,
    uploadDocument: uploadAdditionalDoc.reducer,
    deleteDocument: deleteAdditionalDoc.reducer,
    addedDocs: combineReducers({ uploadedDocuments }),
  }),
})
