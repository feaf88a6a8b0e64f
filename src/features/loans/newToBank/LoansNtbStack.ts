import '@/features/access/registration/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { loansNtbRoutes } from './routes'
import AccountSuccess from './screens/AccountSuccess'
import AddressCapture from './screens/AddressCapture'
import BookAppointment from './screens/BookAppointment'
import DebitCardRequest from './screens/DebitCardRequest'
import DocumentTemplate from './screens/DocumentTemplate'
import DocumentUpload from './screens/DocumentUpload'
import DocumentUploadSuccess from './screens/DocumentUploadSuccess'
import EIDEdit from './screens/EIDEdit'
import EIDReview from './screens/EIDReview'
import EIDUpload from './screens/EIDUpload'
import FatcaInfo from './screens/FatcaInfo'
import FindArea from './screens/FindArea'
import GenericLanding from './screens/GenericLanding'
import LoansCreateUserName from './screens/LoansCreateUserName'
import LoansCreateUserPassword from './screens/LoansCreateUserPassword'
import MobileCapture from './screens/MobileCapture'
import NtbConsent from './screens/NtbConsent'
import PreLoginOtp from './screens/PreLoginOtp'
import PreLoginOtpDeduped from './screens/PreLoginOtpDeduped'
import ProductSelection from './screens/ProductSelection'
import ResumeApplication from './screens/ResumeApplication'

export default stack(loansNtbRoutes, {
  [names.ROUTE_LOANS_GENERIC_LANDING]: GenericLanding,
  [names.ROUTE_LOANS_RESUME_APPLICATION]: ResumeApplication,
  [names.ROUTE_LOANS_MOBILE_CAPTURE]: MobileCapture,
  [names.ROUTE_LOANS_PRE_LOGIN_OTP]: PreLoginOtp,
  [names.ROUTE_LOANS_PRE_LOGIN_OTP_DEDUPED]: PreLoginOtpDeduped,
  [names.ROUTE_LOANS_PRODUCT_SELECTION]: ProductSelection,
  [names.ROUTE_LOANS_NTB_CONSENT]: NtbConsent,
  [names.ROUTE_LOANS_EID_UPLOAD]: EIDUpload,
  [names.ROUTE_LOANS_EID_REVIEW]: EIDReview,
  [names.ROUTE_LOANS_EID_EDIT]: EIDEdit,
  [names.ROUTE_LOANS_ADDRESS_CAPTURE]: AddressCapture,
  [names.ROUTE_LOAN_FIND_AREA]: FindArea,
  [names.ROUTE_LOANS_FATCA_INFO]: FatcaInfo,
  [names.ROUTE_LOANS_DEBIT_CARD_REQ]: DebitCardRequest,
  [names.ROUTE_LOANS_BOOK_APPOINTMENT]: BookAppointment,
  [names.ROUTE_LOANS_NTB_DOC_UPLOAD]: DocumentUpload,
  [names.ROUTE_LOANS_NTB_DOC_TEMPLATE]: DocumentTemplate,
  [names.ROUTE_LOANS_NTB_DOC_UPLOAD_SUCCESS]: DocumentUploadSuccess,
  [names.ROUTE_LOANS_CREATE_USERNAME]: LoansCreateUserName,
  [names.ROUTE_LOANS_CREATE_PASSWORD]: LoansCreateUserPassword,
  [names.ROUTE_LOANS_ACCOUNT_SUCCESS]: AccountSuccess,
})
