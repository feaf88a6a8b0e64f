import {
  ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED,
  ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO,
  ROUTE_PIMCHILD_ETB_ONBOARDING_DELIVERY_ADDRESS,
  ROUTE_PIMCHILD_ETB_ONBOARDING_EID,
  ROUTE_PIMCHILD_ETB_ONBOARDING_EID_DETAILS,
  ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN,
  ROUTE_PIMCHILD_ETB_ONBOARDING_FATCA,
  ROUTE_PIMCHILD_ETB_ONBOARDING_FEATURES,
  ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD,
  ROUTE_PIMCHILD_ETB_ONBOARDING_STEPS,
  ROUTE_PIMCHILD_ETB_ONBOARDING_USERNAME,
  ROUTE_PIMCHILD_ETB_ONBOARDING_WELCOME,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { pimChildOnboardingRoutes } from './routes'
import { ChildOnboardingErrorScreen } from './screens/ChildOnboardingErrorScreen'
import {
  ChildAccountCreatedScreen,
  ETBChildOnboardCreateUserNameScreen,
  ETBChildOnboardCreateUserPasswordScreen,
} from './screens/credentialScreens'
import { ChildContactInfoScreen, ChildDeliveryAddressScreen, ChildTaxDetailsScreen } from './screens/detailScreens'
import { ChildEidDetailsScreen, ChildEidScreen } from './screens/idScreens'
import {
  ChildOnboardingFeaturesScreen,
  ChildOnboardingStepsScreen,
  ChildOnboardingWelcomeScreen,
} from './screens/introScreens'

export default stack(pimChildOnboardingRoutes, {
  [ROUTE_PIMCHILD_ETB_ONBOARDING_FEATURES]: ChildOnboardingFeaturesScreen,
  [ROUTE_PIMCHILD_ETB_ONBOARDING_WELCOME]: ChildOnboardingWelcomeScreen,
  [ROUTE_PIMCHILD_ETB_ONBOARDING_STEPS]: ChildOnboardingStepsScreen,
  [ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO]: ChildContactInfoScreen,
  [ROUTE_PIMCHILD_ETB_ONBOARDING_EID]: ChildEidScreen,
  [ROUTE_PIMCHILD_ETB_ONBOARDING_EID_DETAILS]: ChildEidDetailsScreen,
  [ROUTE_PIMCHILD_ETB_ONBOARDING_FATCA]: ChildTaxDetailsScreen,
  [ROUTE_PIMCHILD_ETB_ONBOARDING_DELIVERY_ADDRESS]: ChildDeliveryAddressScreen,
  [ROUTE_PIMCHILD_ETB_ONBOARDING_USERNAME]: ETBChildOnboardCreateUserNameScreen,
  [ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD]: ETBChildOnboardCreateUserPasswordScreen,
  [ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED]: ChildAccountCreatedScreen,
  [ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN]: ChildOnboardingErrorScreen,
})
