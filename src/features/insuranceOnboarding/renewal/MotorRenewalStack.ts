import './texts'
import '../motor/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { paperScreens } from '../documents/paperScreens'
import { motorRenewalRoutes } from './routes'
import MotorRenewCustomerDetailsScreen from './screens/MotorRenewCustomerDetailsScreen'
import MotorRenewLandingScreen from './screens/MotorRenewLandingScreen'
import MotorRenewPaymentScreen from './screens/MotorRenewPaymentScreen'
import MotorRenewQuoteScreen from './screens/MotorRenewQuoteScreen'
import MotorRenewSelectPolicyScreen from './screens/MotorRenewSelectPolicyScreen'
import { useRenewalPaper } from './useRenewalPaper'

const [MotorRenewEidUploadScreen, MotorRenewEidReviewScreen, MotorRenewEidEditScreen] = paperScreens(
  'eidData',
  {
    review: names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID_REVIEW,
    edit: names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID_EDIT,
  },
  useRenewalPaper,
)
const [MotorRenewDlUploadScreen, MotorRenewDlReviewScreen, MotorRenewDlEditScreen] = paperScreens(
  'dlData',
  {
    review: names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL_REVIEW,
    edit: names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL_EDIT,
    back: names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID,
  },
  useRenewalPaper,
)
const [MotorRenewVrUploadScreen, MotorRenewVrReviewScreen, MotorRenewVrEditScreen] = paperScreens(
  'vrData',
  {
    review: names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR_REVIEW,
    edit: names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR_EDIT,
  },
  useRenewalPaper,
)

export default stack(motorRenewalRoutes, {
  [names.ROUTE_INSURANCE_MOTOR_RENEW_SELECT]: MotorRenewSelectPolicyScreen,
  [names.ROUTE_INSURANCE_MOTOR_RENEW]: MotorRenewLandingScreen,
  [names.ROUTE_INSURANCE_MOTOR_RENEW_QUOTE]: MotorRenewQuoteScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_CUS_DETAILS]: MotorRenewCustomerDetailsScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID]: MotorRenewEidUploadScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID_REVIEW]: MotorRenewEidReviewScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_EMIRATES_ID_EDIT]: MotorRenewEidEditScreen,
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL]: MotorRenewDlUploadScreen,
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL_REVIEW]: MotorRenewDlReviewScreen,
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_DL_EDIT]: MotorRenewDlEditScreen,
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR]: MotorRenewVrUploadScreen,
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR_REVIEW]: MotorRenewVrReviewScreen,
  [names.ROUTE_INSURANCE_MOTOR_RENEW_ONBOARDING_VR_EDIT]: MotorRenewVrEditScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_MOTOR_RENEW_PAYMENT]: MotorRenewPaymentScreen,
})
