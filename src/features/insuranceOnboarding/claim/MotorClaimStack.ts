import './texts'
import '../documents/texts'
import '../shared/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { paperScreens } from '../documents/paperScreens'
import { motorClaimRoutes } from './routes'
import MotorClaimCarImagesUploadScreen from './screens/MotorClaimCarImagesUploadScreen'
import MotorClaimConclusionScreen from './screens/MotorClaimConclusionScreen'
import MotorClaimCustomerDetailsScreen from './screens/MotorClaimCustomerDetailsScreen'
import MotorClaimDocumentListScreen from './screens/MotorClaimDocumentListScreen'
import MotorClaimDriverGarageScreen from './screens/MotorClaimDriverGarageScreen'
import MotorClaimPoliceReportScreen from './screens/MotorClaimPoliceReportScreen'
import MotorClaimPoliceReportUploadScreen from './screens/MotorClaimPoliceReportUploadScreen'
import MotorClaimPolicyListScreen from './screens/MotorClaimPolicyListScreen'
import MotorClaimRegistrationDetailsScreen from './screens/MotorClaimRegistrationDetailsScreen'
import MotorClaimStatusDetailsScreen from './screens/MotorClaimStatusDetailsScreen'
import MotorClaimStatusScreen from './screens/MotorClaimStatusScreen'
import { useClaimPaper } from './useClaimStep'

const [MotorClaimEidUploadScreen, MotorClaimEidReviewScreen, MotorClaimEidEditScreen] = paperScreens(
  'eidData',
  {
    review: names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_REVIEW,
    edit: names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_EDIT,
  },
  useClaimPaper,
)
const [MotorClaimDlUploadScreen, MotorClaimDlReviewScreen, MotorClaimDlEditScreen] = paperScreens(
  'dlData',
  {
    review: names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_REVIEW,
    edit: names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_EDIT,
  },
  useClaimPaper,
)
const [MotorClaimVrUploadScreen, MotorClaimVrReviewScreen, MotorClaimVrEditScreen] = paperScreens(
  'vrData',
  {
    review: names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_REVIEW,
    edit: names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_EDIT,
  },
  useClaimPaper,
)

export default stack(motorClaimRoutes, {
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICY_LIST]: MotorClaimPolicyListScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DOCUMENT_LIST]: MotorClaimDocumentListScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_REGISTRATION_DETAILS]: MotorClaimRegistrationDetailsScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DRIVER_GARAGE_DETAILS]: MotorClaimDriverGarageScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CUSTOMER_DETAILS]: MotorClaimCustomerDetailsScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT]: MotorClaimPoliceReportScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_POLICE_REPORT_UPLOAD]: MotorClaimPoliceReportUploadScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_UPLOAD]: MotorClaimEidUploadScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_REVIEW]: MotorClaimEidReviewScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_EID_EDIT]: MotorClaimEidEditScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_UPLOAD]: MotorClaimDlUploadScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_REVIEW]: MotorClaimDlReviewScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_DL_EDIT]: MotorClaimDlEditScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_UPLOAD]: MotorClaimVrUploadScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_REVIEW]: MotorClaimVrReviewScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_VR_EDIT]: MotorClaimVrEditScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_CAR_IMAGES_UPLOAD]: MotorClaimCarImagesUploadScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_IN_CONCLUSION]: MotorClaimConclusionScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_STATUS_TAB]: MotorClaimStatusScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_CLAIM_STATUS_DETAILS]: MotorClaimStatusDetailsScreen,
})
