import { ClientType } from '@/core/network/clientType'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder } from '@/core/state/defineRequest'
import type { UploadImageType } from '@/core/utils/documents'
import type { Reading } from '../customerRecord'

export type UploadType = (typeof UploadImageType)['EID' | 'PASSPORT']

export type Upload = { fileContents: { type: string; documents: { decodedContent: string; documentName: string }[] }[] }
export type Correction = Record<
  'gender' | 'birthDate' | 'expiryDate' | 'nationality' | 'nameFront' | 'nationalityCode' | 'identityNumber',
  string
>
type Answer = { status?: string; data?: { properties?: Reading } }

const step = (clear: string) => ({
  client: ClientType.CASA,
  types: { clear },
  succeeded: ({ status }: Answer) => status === 'success',
})

export const uploadImages = defineOrder<Upload, { properties: Reading }>(
  'CASA_OCR_UPLOAD_IMAGES',
  (upload) => post(Endpoints.CASA_SEND_OCR_ENDPOINT, upload),
  {
    ...step('CASA_CLEAR_OCR_UPLOAD_IMAGES'),
    // A response without any recognised field counts as a failure.
    succeeded: ({ status, data }: Answer) =>
      status === 'success' && Object.values(data?.properties ?? {}).some(Boolean),
  },
)

export const editManual = defineOrder<Correction, unknown>(
  'CASA_OCR_EDIT_MANUAL',
  (correction) => post(Endpoints.CASA_SEND_MANUAL_DETAILS_ENDPOINT, correction),
  step('CASA_CLEAR_OCR_EDIT_MANUAL'),
)

export const eidConfirm = defineOrder<{ countryOfBirth: string }, unknown>(
  'CASA_OCR_EID_CONFIRM',
  (body) => post(Endpoints.CASA_CONFIRM_OCR_ENDPOINT, body),
  step('CASA_CLEAR_OCR_EID_CONFIRM'),
)

export const ocrReducer = combineReducers({
  uploadImages: uploadImages.reducer,
  editManual: editManual.reducer,
  eidConfirm: eidConfirm.reducer,
})
