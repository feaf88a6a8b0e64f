import {
  ROUTE_WEALTH_CONFIRMATION,
  ROUTE_WEALTH_IMA,
  ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION,
  ROUTE_WEALTH_ONBOARDING_CPRA,
  ROUTE_WEALTH_ONBOARDING_INITIAL,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { wealthOnboardingRoutes } from './routes'
import CpraQuestionnaireScreen from './screens/CpraQuestionnaireScreen'
import WealthConfirmationScreen from './screens/WealthConfirmationScreen'
import WealthCurrencySelectionScreen from './screens/WealthCurrencySelectionScreen'
import WealthImaScreen from './screens/WealthImaScreen'
import WealthOnboardingInitialScreen from './screens/WealthOnboardingInitialScreen'

export default stack(wealthOnboardingRoutes, {
  [ROUTE_WEALTH_ONBOARDING_INITIAL]: WealthOnboardingInitialScreen,
  [ROUTE_WEALTH_ONBOARDING_CPRA]: CpraQuestionnaireScreen,
  [ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION]: WealthCurrencySelectionScreen,
  [ROUTE_WEALTH_IMA]: WealthImaScreen,
  [ROUTE_WEALTH_CONFIRMATION]: WealthConfirmationScreen,
})
