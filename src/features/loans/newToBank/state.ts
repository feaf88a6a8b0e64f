import { DeviceEventEmitter } from 'react-native'
import type { UnknownAction } from 'redux'
import type { PickedFile } from '@/core/components'
import { multipart } from '@/core/files/multipart'
import type { SlotDay } from '@/core/journey/AppointmentSlots'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { encryptPassword } from '@/features/access/registration/encryptPassword'
import { defineOtp, type OtpVerdict } from '@/features/applicant/code/defineOtp'
import type { Credentials } from '@/features/applicant/credentials/defineCredentials'
import type { Fatca } from '@/features/applicant/tax/tax'
import { defineSubmission } from '../application/state'
import { API_STATUS_SUCCESS } from '../shared/loansConstants'
import { type LoanProductType, LOANS_OFFER_STATUS } from '../shared/loansEnums'
import { client, dataOf, type LoansBody, withData } from '../shared/requests'
import { type EidReading, type ReadCard, readingOf } from './eidReading'
import { type AppointmentSlot, daysOf, type ListedSlot } from './slotDays'

export type LandingStatus = {
  loanOffer: { status: string; sellerId?: string; amount?: number; installment?: number }
  casaAccount?: { status: string; appointment?: ListedSlot }
  documentsStatus?: string
}
/** The status of the landing page when no application is known. */
export const nothingYet: LandingStatus = { loanOffer: { status: LOANS_OFFER_STATUS.PENDING } }
export const getNTBJourneyStatus = defineRead<void, LandingStatus>(
  'GET_NTB_JOURNEY_STATUS',
  () => get(Endpoints.GET_NTB_JOURNEY_STATUS),
  {
    client,
    response: (body: LoansBody<Partial<LandingStatus>>) => {
      const status = dataOf(body)
      return { ...status, loanOffer: { ...nothingYet.loanOffer, ...status?.loanOffer } }
    },
  },
)
export const getProductType = defineRead<{ uuid: string }, { productType?: LoanProductType }>(
  'GET_PRODUCT_TYPE',
  ({ uuid }) => get(fillPath(Endpoints.LOANS_PRODUCT_SELECTION, { uuid })),
  withData,
)
export const submitProductSelection = defineSubmission<{ productType: LoanProductType }>(
  'SUBMIT_PRODUCT_SELECTION',
  Endpoints.POST_CUSTOMER_PRODUCT_TYPE,
)
export const submitSellerID = defineSubmission<{ sellerId: string }>('SUBMIT_SELLER_ID', Endpoints.LOANS_POST_SELLER_ID)
export const sendKFS = defineOrder('SEND_KFS', () => post(Endpoints.LOANS_NTB_SEND_KFS, {}), { client })

/** `resume`: this number has an application that has already reached an offer. */
export type CodeAnswer = { data?: OtpVerdict; uuid?: string; resume?: boolean; productType?: LoanProductType }
export const loansOtp = defineOtp<CodeAnswer>({
  generate: 'GENERATE_OTP_LOANS',
  validate: 'VALIDATE_OTP_LOANS',
  reset: 'RESET_OTP_LOANS_DATA',
  resetTimer: 'RESET_OTP_LOANS_GENERATION_TIMER',
  updateTimer: 'UPDATE_OTP_LOANS_GENERATION_TIMER',
  client,
  verdictOf: (answer) => answer?.data,
})

export const eidUpload = defineOrder<
  { documentType: string; frontImage: PickedFile; backImage: PickedFile },
  EidReading
>('EMIRATES_ID_UPLOAD', (form) => post(Endpoints.POST_OCR_PROCESS, multipart(form)), {
  client,
  response: (body: LoansBody<ReadCard>) => readingOf(dataOf(body)),
})
/** `savedUnder`: the mobile number under which the holder has already applied. */
export type EidConfirmation = { savedUnder?: string }
export const confirmOCR = defineSubmission<EidReading, EidConfirmation>('CONFIRM_OCR', Endpoints.POST_OCR_CONFIRM)
export const setEditedOCR = defineAction<EidReading>('SET_EDITED_OCR')
export const clearEditedOCR = defineAction('CLEAR_EDITED_OCR')

type Corrections = { edited: boolean; editedOCR?: EidReading }
function eidtOCR(state: Corrections = { edited: false }, action: UnknownAction): Corrections {
  if (setEditedOCR.match(action)) return { edited: true, editedOCR: action.payload }
  return clearEditedOCR.match(action) ? { edited: false } : state
}

export const submitAddress = defineSubmission<{
  area: string
  building: string
  flat: string
  geometry?: object | null
  employerName?: string
}>('SUBMIT_ADDRESS', Endpoints.CAPTURE_ADDRESS_DETAIL)

type SalaryAccount = { fatca: Fatca; debitCardNeeded: boolean }
/** Stores the accepted payload, so that corrections made before a visit is booked are detected and sent. */
export const submitCasaAccount = defineOrder<SalaryAccount, SalaryAccount>(
  'SUBMIT_CASA_ACCOUNT',
  (account) => post(Endpoints.LOANS_CASA_ACCOUNT, account),
  { client, response: (_, account) => account },
)
export const getAppointmentSlots = defineRead<void, SlotDay<AppointmentSlot>[]>(
  'GET_APPOINTMENT_SLOTS',
  () => get(Endpoints.LOANS_CASA_APPOINTMENT_SLOTS),
  { ...withData, response: (body: LoansBody<(ListedSlot | SlotDay<AppointmentSlot>)[]>) => daysOf(dataOf(body)) },
)
export const bookAppointment = defineOrder<{ timeslotId: string }>(
  'BOOK_APPOINTMENT',
  (slot) => post(Endpoints.LOANS_CASA_BOOK_APPOINTMENT, slot),
  { client, refreshes: [getNTBJourneyStatus] },
)

type SentFile = { fileName?: string; fileSize?: number }
export type LoanDocument = SentFile & { documentType: string }
export const LOAN_UPLOAD_PROGRESS = 'LOAN_UPLOAD_PROGRESS'
export const getDocumentList = defineRead<void, LoanDocument[]>(
  'GET_DOCUMENT_LIST',
  () => get(Endpoints.LOANS_GET_DOCUMENTS_LIST),
  withData,
)
export const docUpload = defineOrder<{ documentObj: LoanDocument; docFile: PickedFile }, LoanDocument>(
  'DOCUMENT_UPLOAD',
  ({ documentObj, docFile }) => ({
    ...post(
      Endpoints.LOANS_UPLOAD_DOCUMENT,
      multipart({ documentType: documentObj.documentType, documentImage: docFile }),
    ),
    onUploadProgress: ({ loaded, total }) =>
      total && DeviceEventEmitter.emit(LOAN_UPLOAD_PROGRESS, Math.floor((loaded / total) * 100)),
  }),
  {
    client,
    refreshes: [getDocumentList],
    response: (_, { documentObj: { documentType }, docFile }) => ({
      documentType,
      fileName: docFile.name,
      fileSize: docFile.fileSize,
    }),
  },
)
export const docDelete = defineOrder<{ index: number; documentType: string }>(
  'DOCUMENT_DELETE',
  ({ index }) => ({ method: 'DELETE', url: fillPath(Endpoints.LOANS_DELETE_DOCUMENT, { index }) }),
  { client, refreshes: [getDocumentList] },
)

/** Files sent from this phone. They count as uploaded even if the bank's list doesn't contain them. */
function sentFiles(state: Record<string, SentFile | undefined> = {}, action: UnknownAction): typeof state {
  if (docUpload.success.match(action)) return { ...state, [action.payload.documentType]: action.payload }
  // If the response is lost, only the bank's list shows whether the file is still there.
  if (docDelete.request.match(action)) return { ...state, [action.payload.documentType]: undefined }
  return state
}

export const createCredential = defineOrder<Credentials, unknown>(
  'LOANS_CREATE_CREDENTIAL',
  async ({ username, password }) => {
    const { encPassword, challengeToken } = await encryptPassword(password)
    return post(Endpoints.LOANS_CREATE_CREDENTIAL, { username, challengeToken, password: encPassword })
  },
  {
    client,
    succeeded: (body: LoansBody<LoansBody<{ status?: string }>>) => body.data?.data?.status === API_STATUS_SUCCESS,
  },
)

export const newToBankReducers = {
  preLoginOtp: loansOtp.reducer,
  ocr: combineReducers({
    uploadEid: eidUpload.reducer,
    confirmOCR: confirmOCR.reducer,
    eidtOCR,
    submitSellerId: submitSellerID.reducer,
  }),
  casaOnBoard: combineReducers({
    submitCasaAccount: submitCasaAccount.reducer,
    bookingAppointment: bookAppointment.reducer,
    appointmentSlots: getAppointmentSlots.reducer,
  }),
  addressCapture: combineReducers({ submitAddress: submitAddress.reducer }),
  createAccount: createCredential.reducer,
  documentUpload: combineReducers({
    uploadDocument: docUpload.reducer,
    getDocuments: getDocumentList.reducer,
    deleteDocument: docDelete.reducer,
    sentFiles,
  }),
}
