import {
  ROUTE_ONBOARDING_COMMON_LIST_SCREEN,
  ROUTE_ONBOARDING_ERROR_SCREEN,
  ROUTE_ONBOARDING_SELECT_COUNTRY,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { OnboardingErrorScreen } from './OnboardingErrorScreen'
import { OnboardingCommonListScreen, OnboardingSelectCountryScreen } from './listScreens'
import { onboardingSharedRoutes } from './routes'

export default stack(onboardingSharedRoutes, {
  [ROUTE_ONBOARDING_ERROR_SCREEN]: OnboardingErrorScreen,
  [ROUTE_ONBOARDING_COMMON_LIST_SCREEN]: OnboardingCommonListScreen,
  [ROUTE_ONBOARDING_SELECT_COUNTRY]: OnboardingSelectCountryScreen,
})
