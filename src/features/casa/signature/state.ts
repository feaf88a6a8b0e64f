import { Endpoints } from '@/core/network/endpoints'
import { get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

export const SignatureUploadStatus = {
  NOT_AVAILABLE: 'NOT_AVAILABLE',
  PENDING_WITH_FE: 'PENDING_WITH_FE',
  COMPLETED: 'COMPLETED',
} as const

export type SignatureCaptureJourneyTypes = 'GENERIC' | 'CHEQUE_BOOK'
export const isCheckbookJourney = (type?: SignatureCaptureJourneyTypes) => type === 'CHEQUE_BOOK'

export const signatureExists = defineRead<void, { signStatus: string }>(
  'REQUEST_SIGNATURE_SIGN_EXISTS',
  () => get(Endpoints.SIGNATURE_EXIST_CHECK),
  {
    needsData: true,
    response: ({ data }: { data?: { status?: string } }) => (data?.status ? { signStatus: data.status } : undefined),
  },
)

export const uploadSignature = defineOrder<{ file: string }>('REQUEST_SIGNATURE_UPLOAD', ({ file }) =>
  post(Endpoints.SIGNATURE_UPLOAD, { file, documentType: 'SIGN' }),
)

export const signatureCaptureReducer = combineReducers({
  signatureExists: signatureExists.reducer,
  uploadSignature: uploadSignature.reducer,
})
