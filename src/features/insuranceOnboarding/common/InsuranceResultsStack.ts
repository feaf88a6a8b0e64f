import {
  ROUTE_INSURANCE_FAILURE_MESSAGE,
  ROUTE_INSURANCE_HOME_CONFIRMATION,
  ROUTE_INSURANCE_HOME_FAILURE_MESSAGE,
  ROUTE_INSURANCE_MOTOR_KFS,
  ROUTE_INSURANCE_ONBOARDING_CI_KFS,
  ROUTE_INSURANCE_ONBOARDING_CONFIRM_CI,
  ROUTE_INSURANCE_ONBOARDING_CONFIRM_MOTOR,
  ROUTE_INSURANCE_ONBOARDING_CONFIRM_TI,
  ROUTE_INSURANCE_ONBOARDING_ERROR,
  ROUTE_INSURANCE_ONBOARDING_SUCCESS_SCREEN,
  ROUTE_INSURANCE_ONBOARDING_TI_KFS,
  ROUTE_INSURANCE_PET_PDF,
  ROUTE_INSURANCE_PET_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { insuranceResultRoutes } from './routes'
import { InsuranceConfirmationScreen, InsurancePurchaseSuccessScreen } from './screens/InsuranceConfirmationScreen'
import { InsuranceErrorScreen } from './screens/InsuranceErrorScreen'
import { HomeCallBackErrorScreen, InsuranceFailureMessageScreen } from './screens/InsuranceFailureMessageScreen'
import { InsurancePdfScreen } from './screens/InsurancePdfScreen'

export default stack(insuranceResultRoutes, {
  [ROUTE_INSURANCE_MOTOR_KFS]: InsurancePdfScreen,
  [ROUTE_INSURANCE_PET_PDF]: InsurancePdfScreen,
  [ROUTE_INSURANCE_ONBOARDING_TI_KFS]: InsurancePdfScreen,
  [ROUTE_INSURANCE_ONBOARDING_CI_KFS]: InsurancePdfScreen,
  [ROUTE_INSURANCE_ONBOARDING_ERROR]: InsuranceErrorScreen,
  [ROUTE_INSURANCE_ONBOARDING_CONFIRM_MOTOR]: InsuranceConfirmationScreen,
  [ROUTE_INSURANCE_ONBOARDING_CONFIRM_TI]: InsuranceConfirmationScreen,
  [ROUTE_INSURANCE_ONBOARDING_CONFIRM_CI]: InsuranceConfirmationScreen,
  [ROUTE_INSURANCE_HOME_CONFIRMATION]: InsuranceConfirmationScreen,
  [ROUTE_INSURANCE_PET_SUCCESS]: InsurancePurchaseSuccessScreen,
  [ROUTE_INSURANCE_ONBOARDING_SUCCESS_SCREEN]: InsuranceConfirmationScreen,
  [ROUTE_INSURANCE_FAILURE_MESSAGE]: InsuranceFailureMessageScreen,
  [ROUTE_INSURANCE_HOME_FAILURE_MESSAGE]: HomeCallBackErrorScreen,
})
