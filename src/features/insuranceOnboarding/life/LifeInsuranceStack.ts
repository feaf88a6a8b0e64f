/*
 * Assigns a screen to each step of the term life and critical illness journeys. The landing pages
 * are separate components, while the later steps use one component under two route names. The two
 * text imports bind no name and run only for their effects, so they aren't leftovers to remove.
 */
import './texts'
import '../shared/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { lifeInsuranceRoutes } from './routes'
import BeneficiaryDetailsScreen from './screens/BeneficiaryDetailsScreen'
import CriticalIllnessLandingScreen from './screens/CriticalIllnessLandingScreen'
import HealthDeclarationScreen from './screens/HealthDeclarationScreen'
import PolicyDetailsScreen from './screens/PolicyDetailsScreen'
import PolicySummaryScreen from './screens/PolicySummaryScreen'
import TermLifeLandingScreen from './screens/TermLifeLandingScreen'

/**
 * A change to a shared screen affects both products. A new shared step needs two entries here, one
 * for each product's route name.
 */
export default stack(lifeInsuranceRoutes, {
  [names.ROUTE_INSURANCE_ONBOARDING_TI_LANDING_SCREEN]: TermLifeLandingScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_CI_LANDING_SCREEN]: CriticalIllnessLandingScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_TI_POLICY]: PolicyDetailsScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_CI_POLICY]: PolicyDetailsScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_TI_BENEFICIARY]: BeneficiaryDetailsScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_CI_BENEFICIARY]: BeneficiaryDetailsScreen,
  [names.ROUTE_IO_TI_HEALTH_DECLARATION]: HealthDeclarationScreen,
  [names.ROUTE_IO_CI_HEALTH_DECLARATION]: HealthDeclarationScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_TI_POLICY_SUMMARY]: PolicySummaryScreen,
  [names.ROUTE_INSURANCE_ONBOARDING_CI_POLICY_SUMMARY]: PolicySummaryScreen,
})
