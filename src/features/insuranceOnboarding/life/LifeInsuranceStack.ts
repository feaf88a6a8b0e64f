import {
  ROUTE_INSURANCE_ONBOARDING_CI_BENEFICIARY,
  ROUTE_INSURANCE_ONBOARDING_CI_LANDING_SCREEN,
  ROUTE_INSURANCE_ONBOARDING_CI_POLICY,
  ROUTE_INSURANCE_ONBOARDING_CI_POLICY_SUMMARY,
  ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY,
  ROUTE_INSURANCE_ONBOARDING_TI_LANDING_SCREEN,
  ROUTE_INSURANCE_ONBOARDING_TI_POLICY,
  ROUTE_INSURANCE_ONBOARDING_TI_POLICY_SUMMARY,
  ROUTE_IO_CI_HEALTH_DECLARATION,
  ROUTE_IO_TI_HEALTH_DECLARATION,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { lifeInsuranceRoutes } from './routes'
import { BeneficiaryDetailsScreen } from './screens/BeneficiaryDetailsScreen'
import { HealthDeclarationScreen } from './screens/HealthDeclarationScreen'
import { CriticalIllnessLandingScreen, PolicyDetailsScreen, TermLifeLandingScreen } from './screens/PolicyDetailsScreen'
import { PolicySummaryScreen } from './screens/PolicySummaryScreen'

export default stack(lifeInsuranceRoutes, {
  [ROUTE_INSURANCE_ONBOARDING_TI_LANDING_SCREEN]: TermLifeLandingScreen,
  [ROUTE_INSURANCE_ONBOARDING_CI_LANDING_SCREEN]: CriticalIllnessLandingScreen,
  [ROUTE_INSURANCE_ONBOARDING_TI_POLICY]: PolicyDetailsScreen,
  [ROUTE_INSURANCE_ONBOARDING_CI_POLICY]: PolicyDetailsScreen,
  [ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY]: BeneficiaryDetailsScreen,
  [ROUTE_INSURANCE_ONBOARDING_CI_BENEFICIARY]: BeneficiaryDetailsScreen,
  [ROUTE_IO_TI_HEALTH_DECLARATION]: HealthDeclarationScreen,
  [ROUTE_IO_CI_HEALTH_DECLARATION]: HealthDeclarationScreen,
  [ROUTE_INSURANCE_ONBOARDING_TI_POLICY_SUMMARY]: PolicySummaryScreen,
  [ROUTE_INSURANCE_ONBOARDING_CI_POLICY_SUMMARY]: PolicySummaryScreen,
})
