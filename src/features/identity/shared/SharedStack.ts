import '@/core/journey/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { onboardingSharedRoutes } from './routes'
import OnboardingCommonListScreen from './screens/OnboardingCommonListScreen'
import OnboardingErrorScreen from './screens/OnboardingErrorScreen'
import OnboardingSelectCountryScreen from './screens/OnboardingSelectCountryScreen'

export default stack(onboardingSharedRoutes, {
  [names.ROUTE_ONBOARDING_ERROR_SCREEN]: OnboardingErrorScreen,
  [names.ROUTE_ONBOARDING_COMMON_LIST_SCREEN]: OnboardingCommonListScreen,
  [names.ROUTE_ONBOARDING_SELECT_COUNTRY]: OnboardingSelectCountryScreen,
})
