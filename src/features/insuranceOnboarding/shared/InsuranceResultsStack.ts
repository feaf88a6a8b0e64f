import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { insuranceResultRoutes } from './routes'
import HomeCallBackErrorScreen from './screens/HomeCallBackErrorScreen'
import InsuranceConfirmationScreen from './screens/InsuranceConfirmationScreen'
import InsuranceErrorScreen from './screens/InsuranceErrorScreen'
import InsuranceFailureMessageScreen from './screens/InsuranceFailureMessageScreen'
import InsurancePdfScreen from './screens/InsurancePdfScreen'
import InsurancePurchaseSuccessScreen from './screens/InsurancePurchaseSuccessScreen'

export default stack(insuranceResultRoutes, {
  [names.ROUTE_INSURANCE_MOTOR_KFS]: InsurancePdfScreen,
  [names.ROUTE_INSURANCE_PET_PDF]: InsurancePdfScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_TI_KFS]: InsurancePdfScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_CI_KFS]: InsurancePdfScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_ERROR]: InsuranceErrorScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_CONFIRM_MOTOR]: InsuranceConfirmationScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_CONFIRM_TI]: InsuranceConfirmationScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_CONFIRM_CI]: InsuranceConfirmationScreen,
  [names.ROUTE_INSURANCE_HOME_CONFIRMATION]: InsuranceConfirmationScreen,
  [names.ROUTE_INSURANCE_PET_SUCCESS]: InsurancePurchaseSuccessScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_SUCCESS_SCREEN]: InsuranceConfirmationScreen,
  [names.ROUTE_INSURANCE_FAILURE_MESSAGE]: InsuranceFailureMessageScreen,
  [names.ROUTE_INSURANCE_HOME_FAILURE_MESSAGE]: HomeCallBackErrorScreen,
})
