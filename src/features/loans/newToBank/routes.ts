import type { ChosenPlace } from '@/core/maps/PlaceSearchPage'
import {
  NAVIGATOR_LOANS_NTB,
  ROUTE_LOANS_ACCOUNT_SUCCESS,
  ROUTE_LOANS_ADDRESS_CAPTURE,
  ROUTE_LOANS_BOOK_APPOINTMENT,
  ROUTE_LOANS_CREATE_PASSWORD,
  ROUTE_LOANS_CREATE_USERNAME,
  ROUTE_LOANS_DEBIT_CARD_REQ,
  ROUTE_LOANS_EID_EDIT,
  ROUTE_LOANS_EID_REVIEW,
  ROUTE_LOANS_EID_UPLOAD,
  ROUTE_LOANS_FATCA_INFO,
  ROUTE_LOANS_GENERIC_LANDING,
  ROUTE_LOANS_MOBILE_CAPTURE,
  ROUTE_LOANS_NTB_CONSENT,
  ROUTE_LOANS_NTB_DOC_TEMPLATE,
  ROUTE_LOANS_NTB_DOC_UPLOAD,
  ROUTE_LOANS_NTB_DOC_UPLOAD_SUCCESS,
  ROUTE_LOANS_NTB_RESUME,
  ROUTE_LOANS_PRE_LOGIN_OTP,
  ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED,
  ROUTE_LOANS_PRODUCT_SELECTION,
  ROUTE_LOANS_RESUME_APPLICATION,
  ROUTE_LOAN_FIND_AREA,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Fatca } from '@/features/applicant/tax/tax'
import type { Company } from '../application/state'
import type { CodeAnswer, LoanDocument } from './state'

export type OtpConfig = {
  otpVerifyApi: string
  otpRegenerateApi: string
  /** False when the code is on its way already. */
  otpGenerateRequired: boolean
  apiPayload: { mobileNumber?: string; maskedMobileNumber?: string; uuid?: string }
  onSuccessHandler: (answer: CodeAnswer) => void
}

export const loansNtbRoutes = journey('beforeSignIn', () => import('./LoansNtbStack'), {
  [NAVIGATOR_LOANS_NTB]: ROUTE_LOANS_GENERIC_LANDING,
  [ROUTE_LOANS_NTB_RESUME]: ROUTE_LOANS_RESUME_APPLICATION,
  [ROUTE_LOANS_GENERIC_LANDING]: screen<{ isResumed?: boolean }>({ entry: true, hub: true }),
  [ROUTE_LOANS_RESUME_APPLICATION]: screen<{ uuid?: string }>({ entry: ['uuid'] }),
  [ROUTE_LOANS_MOBILE_CAPTURE]: screen(),
  [ROUTE_LOANS_PRE_LOGIN_OTP]: screen<{ otpConfig: OtpConfig }>(),
  [ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED]: screen<{ maskedMobileNumber: string }>(),
  [ROUTE_LOANS_PRODUCT_SELECTION]: screen(),
  [ROUTE_LOANS_NTB_CONSENT]: screen(),
  [ROUTE_LOANS_EID_UPLOAD]: screen(),
  [ROUTE_LOANS_EID_REVIEW]: screen(),
  [ROUTE_LOANS_EID_EDIT]: screen(),
  [ROUTE_LOANS_ADDRESS_CAPTURE]: screen<Partial<Company>>(),
  [ROUTE_LOAN_FIND_AREA]: screen<{ onSelect?: (area: ChosenPlace) => void }>(),
  [ROUTE_LOANS_FATCA_INFO]: screen(),
  [ROUTE_LOANS_DEBIT_CARD_REQ]: screen<{ fatca: Fatca }>(),
  [ROUTE_LOANS_BOOK_APPOINTMENT]: screen<{ fatca: Fatca; debitCardNeeded: boolean }>(),
  [ROUTE_LOANS_NTB_DOC_UPLOAD]: screen(),
  [ROUTE_LOANS_NTB_DOC_TEMPLATE]: screen<{ documentObj: LoanDocument; index: number }>(),
  [ROUTE_LOANS_NTB_DOC_UPLOAD_SUCCESS]: screen(),
  [ROUTE_LOANS_CREATE_USERNAME]: screen(),
  [ROUTE_LOANS_CREATE_PASSWORD]: screen(),
  [ROUTE_LOANS_ACCOUNT_SUCCESS]: screen(),
})
