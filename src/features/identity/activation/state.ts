import type { LocalFile } from '@/core/files/fileTypes'
import { getBase64FromFormData } from '@/core/files/files'
import type { Multipart } from '@/core/files/multipart'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { accountActivation } from '@/features/customerStatus/state'
import type { OcrResult } from '../shared/documents'
import { refusals } from '../shared/errorCodes'

const fulfil = (details: object) => post(Endpoints.EFR_ACCOUNT_FULFILLMENT_ENDPOINT, details)
const changesStatus = { refreshes: [accountActivation], codes: refusals }

export const erfOnBoardingPassportUpload = defineRead<Multipart, OcrResult>(
  'ERF_ON_BOARDING_PASSPORT_UPLOAD',
  (form) => post(Endpoints.EFR_PASSPORT_SEND_OCR_ENDPOINT, form),
  { needsData: false },
)
export const erfOnBoardingPassportConfirm = defineOrder('ERF_ON_BOARDING_PASSPORT_CONFIRM', fulfil, changesStatus)
export const erfOnBoardingVisaUpload = defineRead<Multipart, OcrResult>(
  'ERF_ON_BOARDING_VISA_UPLOAD',
  (form) => post(Endpoints.EFR_VISA_SEND_OCR_ENDPOINT, form),
  { needsData: false },
)
export const erfOnBoardingVisaConfirm = defineOrder('ERF_ON_BOARDING_VISA_CONFIRM', fulfil, changesStatus)

const getAdditionalDocuments = async (passport: LocalFile, visa: LocalFile) => ({
  sponsorPassport: await getBase64FromFormData(passport),
  sponsorVisa: await getBase64FromFormData(visa),
})
export const erfOnBoardingSponsorshipDocumentsUpload = defineOrder<{
  details: object
  passport: LocalFile
  visa: LocalFile
}>(
  'ERF_ON_BOARDING_SPONSORSHIP_DOCUMENTS',
  async ({ details, passport, visa }) =>
    fulfil({
      ...details,
      additionalDocuments: await getAdditionalDocuments(passport, visa),
    }),
  changesStatus,
)

/** Part of the slice of the digital brand's home page. */
export const requiredDocumentReducers = {
  erfUploadPassportReducer: combineReducers({
    uploadPassport: erfOnBoardingPassportUpload.reducer,
    confirmPassport: erfOnBoardingPassportConfirm.reducer,
  }),
  erfUploadVisaReducer: combineReducers({
    uploadVisa: erfOnBoardingVisaUpload.reducer,
    confirmVisa: erfOnBoardingVisaConfirm.reducer,
  }),
  erfSponershipDocumentReducer: erfOnBoardingSponsorshipDocumentsUpload.reducer,
}
