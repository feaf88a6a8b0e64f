import './texts'
import '../documents/texts'
import '../shared/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { paperScreens } from '../documents/paperScreens'
import { motorInsuranceRoutes } from './routes'
import MotorQuoteLandingScreen from './screens/MotorQuoteLandingScreen'
import MotorCustomerDetailsScreen from './screens/MotorCustomerDetailsScreen'
import MotorDetailsConfirmationScreen from './screens/MotorDetailsConfirmationScreen'
import MotorInsuranceDetailsScreen from './screens/MotorInsuranceDetailsScreen'
import MotorLandingScreen from './screens/MotorLandingScreen'
import MotorPaymentScreen from './screens/MotorPaymentScreen'
import MotorQuotationScreen from './screens/MotorQuotationScreen'
import MotorQuoteOptionsScreen from './screens/MotorQuoteOptionsScreen'
import MotorQuoteUnavailableScreen from './screens/MotorQuoteUnavailableScreen'
import MotorReceiptInputScreen from './screens/MotorReceiptInputScreen'
import MotorReceiptUploadScreen from './screens/MotorReceiptUploadScreen'
import MotorRetrieveQuoteScreen from './screens/MotorRetrieveQuoteScreen'
import MotorSavedQuoteScreen from './screens/MotorSavedQuoteScreen'
import MotorVehicleDetailsScreen from './screens/MotorVehicleDetailsScreen'
import { usePurchasePaper } from './usePurchasePaper'

const [MotorEidUploadScreen, MotorEidReviewScreen, MotorEidEditScreen] = paperScreens(
  'eidData',
  {
    review: names.ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID_REVIEW,
    edit: names.ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID_EDIT,
  },
  usePurchasePaper,
)
const [MotorDlUploadScreen, MotorDlReviewScreen, MotorDlEditScreen] = paperScreens(
  'dlData',
  {
    review: names.ROUTE_INSURANCE_ONBOARDING_DL_REVIEW,
    edit: names.ROUTE_INSURANCE_ONBOARDING_DL_EDIT,
    back: names.ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID,
  },
  usePurchasePaper,
)
const [MotorVrUploadScreen, MotorVrReviewScreen, MotorVrEditScreen] = paperScreens(
  'vrData',
  { review: names.ROUTE_INSURANCE_ONBOARDING_VR_REVIEW, edit: names.ROUTE_INSURANCE_ONBOARDING_VR_EDIT },
  usePurchasePaper,
)

export default stack(motorInsuranceRoutes, {
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EXPLORE_JOURNEY]: MotorQuoteOptionsScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE_LANDING]: MotorQuoteLandingScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_LANDING_SCREEN]: MotorLandingScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RETRIEVE_QUOTE_LANDING]: MotorRetrieveQuoteScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CUS_DETAILS]: MotorCustomerDetailsScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_VEHICLE_DETAILS]: MotorVehicleDetailsScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_INSURANCE_DETAILS]: MotorInsuranceDetailsScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CONFIRMATION]: MotorDetailsConfirmationScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTE]: MotorSavedQuoteScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_QUOTATION]: MotorQuotationScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_ERROR]: MotorQuoteUnavailableScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID]: MotorEidUploadScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID_REVIEW]: MotorEidReviewScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_EMIRATES_ID_EDIT]: MotorEidEditScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_DL]: MotorDlUploadScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_DL_REVIEW]: MotorDlReviewScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_DL_EDIT]: MotorDlEditScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_VR]: MotorVrUploadScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_VR_REVIEW]: MotorVrReviewScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_VR_EDIT]: MotorVrEditScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_RECEIPT_UPLOAD]: MotorReceiptUploadScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_RECEIPT_INPUT]: MotorReceiptInputScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_PAYMENT]: MotorPaymentScreen,
})
