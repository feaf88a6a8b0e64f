import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { wealthOnboardingRoutes } from './routes'
import CpraQuestionnaireScreen from './screens/CpraQuestionnaireScreen'
import WealthConfirmationScreen from './screens/WealthConfirmationScreen'
import WealthCurrencySelectionScreen from './screens/WealthCurrencySelectionScreen'
import WealthImaScreen from './screens/WealthImaScreen'
import WealthOnboardingInitialScreen from './screens/WealthOnboardingInitialScreen'

export default stack(wealthOnboardingRoutes, {
  [names.ROUTE_WEALTH_ONBOARDING_INITIAL]: WealthOnboardingInitialScreen,
  [names.ROUTE_WEALTH_ONBOARDING_CPRA]: CpraQuestionnaireScreen,
  [names.ROUTE_WEALTH_JOURNEY_CURRENCY_SELECTION]: WealthCurrencySelectionScreen,
  [names.ROUTE_WEALTH_IMA]: WealthImaScreen,
  [names.ROUTE_WEALTH_CONFIRMATION]: WealthConfirmationScreen,
})
