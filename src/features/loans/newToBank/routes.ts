import type { ChosenPlace } from '@/core/maps/PlaceSearchPage'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Fatca } from '@/features/applicant/tax/tax'
import type { Company } from '../application/state'
import type { CodeAnswer, LoanDocument } from './state'

export type OtpConfig = {
  otpVerifyApi: string
  otpRegenerateApi: string
  /** False if a code has already been sent. */
  otpGenerateRequired: boolean
  apiPayload: { mobileNumber?: string; maskedMobileNumber?: string; uuid?: string }
  onSuccessHandler: (answer: CodeAnswer) => void
}

export const loansNtbRoutes = journey('beforeSignIn', () => import('./LoansNtbStack'), {
  [names.NAVIGATOR_LOANS_NTB]: names.ROUTE_LOANS_GENERIC_LANDING,
  [names.ROUTE_LOANS_NTB_RESUME]: names.ROUTE_LOANS_RESUME_APPLICATION,
  [names.ROUTE_LOANS_GENERIC_LANDING]: screen<{ isResumed?: boolean }>({ entry: true, needs: null, hub: true }),
  [names.ROUTE_LOANS_RESUME_APPLICATION]: screen<{ uuid?: string }>({ entry: ['uuid'], needs: null }),
  [names.ROUTE_LOANS_MOBILE_CAPTURE]: screen(),
  [names.ROUTE_LOANS_PRE_LOGIN_OTP]: screen<{ otpConfig: OtpConfig }>(),
  [names.ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED]: screen<{ maskedMobileNumber: string }>(),
  [names.ROUTE_LOANS_PRODUCT_SELECTION]: screen(),
  [names.ROUTE_LOANS_NTB_CONSENT]: screen(),
  [names.ROUTE_LOANS_EID_UPLOAD]: screen(),
  [names.ROUTE_LOANS_EID_REVIEW]: screen(),
  [names.ROUTE_LOANS_EID_EDIT]: screen(),
  [names.ROUTE_LOANS_ADDRESS_CAPTURE]: screen<Partial<Company>>(),
  [names.ROUTE_LOAN_FIND_AREA]: screen<{ onSelect?: (area: ChosenPlace) => void }>(),
  [names.ROUTE_LOANS_FATCA_INFO]: screen(),
  [names.ROUTE_LOANS_DEBIT_CARD_REQ]: screen<{ fatca: Fatca }>(),
  [names.ROUTE_LOANS_BOOK_APPOINTMENT]: screen<{ fatca: Fatca; debitCardNeeded: boolean }>(),
  [names.ROUTE_LOANS_NTB_DOC_UPLOAD]: screen(),
  [names.ROUTE_LOANS_NTB_DOC_TEMPLATE]: screen<{ documentObj: LoanDocument; index: number }>(),
  [names.ROUTE_LOANS_NTB_DOC_UPLOAD_SUCCESS]: screen(),
  [names.ROUTE_LOANS_CREATE_USERNAME]: screen(),
  [names.ROUTE_LOANS_CREATE_PASSWORD]: screen(),
  [names.ROUTE_LOANS_ACCOUNT_SUCCESS]: screen(),
})
