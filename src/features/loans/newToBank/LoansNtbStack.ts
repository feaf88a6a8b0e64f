import {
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
  ROUTE_LOANS_PRE_LOGIN_OTP,
  ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED,
  ROUTE_LOANS_PRODUCT_SELECTION,
  ROUTE_LOANS_RESUME_APPLICATION,
  ROUTE_LOAN_FIND_AREA,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { loansNtbRoutes } from './routes'
import { GenericLanding } from './screens/GenericLanding'
import { AccountSuccess, LoansCreateUserName, LoansCreateUserPassword } from './screens/credentialScreens'
import { DocumentTemplate, DocumentUpload, DocumentUploadSuccess } from './screens/documentScreens'
import {
  MobileCapture,
  NtbConsent,
  PreLoginOtp,
  PreLoginOtpDeduped,
  ProductSelection,
  ResumeApplication,
} from './screens/entryScreens'
import { AddressCapture, EIDEdit, EIDReview, EIDUpload, FindArea } from './screens/identityScreens'
import { BookAppointment, DebitCardRequest, FatcaInfo } from './screens/salaryAccountScreens'

export default stack(loansNtbRoutes, {
  [ROUTE_LOANS_GENERIC_LANDING]: GenericLanding,
  [ROUTE_LOANS_RESUME_APPLICATION]: ResumeApplication,
  [ROUTE_LOANS_MOBILE_CAPTURE]: MobileCapture,
  [ROUTE_LOANS_PRE_LOGIN_OTP]: PreLoginOtp,
  [ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED]: PreLoginOtpDeduped,
  [ROUTE_LOANS_PRODUCT_SELECTION]: ProductSelection,
  [ROUTE_LOANS_NTB_CONSENT]: NtbConsent,
  [ROUTE_LOANS_EID_UPLOAD]: EIDUpload,
  [ROUTE_LOANS_EID_REVIEW]: EIDReview,
  [ROUTE_LOANS_EID_EDIT]: EIDEdit,
  [ROUTE_LOANS_ADDRESS_CAPTURE]: AddressCapture,
  [ROUTE_LOAN_FIND_AREA]: FindArea,
  [ROUTE_LOANS_FATCA_INFO]: FatcaInfo,
  [ROUTE_LOANS_DEBIT_CARD_REQ]: DebitCardRequest,
  [ROUTE_LOANS_BOOK_APPOINTMENT]: BookAppointment,
  [ROUTE_LOANS_NTB_DOC_UPLOAD]: DocumentUpload,
  [ROUTE_LOANS_NTB_DOC_TEMPLATE]: DocumentTemplate,
  [ROUTE_LOANS_NTB_DOC_UPLOAD_SUCCESS]: DocumentUploadSuccess,
  [ROUTE_LOANS_CREATE_USERNAME]: LoansCreateUserName,
  [ROUTE_LOANS_CREATE_PASSWORD]: LoansCreateUserPassword,
  [ROUTE_LOANS_ACCOUNT_SUCCESS]: AccountSuccess,
})
