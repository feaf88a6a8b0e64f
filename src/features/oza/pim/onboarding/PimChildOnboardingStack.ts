import './texts'
import '@/features/identity/onboarding/texts'
import '@/features/identity/shared/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { pimChildOnboardingRoutes } from './routes'
import ChildAccountCreatedScreen from './screens/ChildAccountCreatedScreen'
import ChildContactInfoScreen from './screens/ChildContactInfoScreen'
import ChildDeliveryAddressScreen from './screens/ChildDeliveryAddressScreen'
import ChildEidDetailsScreen from './screens/ChildEidDetailsScreen'
import ChildEidScreen from './screens/ChildEidScreen'
import ChildOnboardingErrorScreen from './screens/ChildOnboardingErrorScreen'
import ChildOnboardingFeaturesScreen from './screens/ChildOnboardingFeaturesScreen'
import ChildOnboardingStepsScreen from './screens/ChildOnboardingStepsScreen'
import ChildOnboardingWelcomeScreen from './screens/ChildOnboardingWelcomeScreen'
import ChildFatcaScreen from './screens/ChildFatcaScreen'
import ETBChildOnboardCreateUserNameScreen from './screens/ETBChildOnboardCreateUserNameScreen'
import ETBChildOnboardCreateUserPasswordScreen from './screens/ETBChildOnboardCreateUserPasswordScreen'

export default stack(pimChildOnboardingRoutes, {
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_FEATURES]: ChildOnboardingFeaturesScreen,
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_WELCOME]: ChildOnboardingWelcomeScreen,
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_STEPS]: ChildOnboardingStepsScreen,
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO]: ChildContactInfoScreen,
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_EID]: ChildEidScreen,
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_EID_DETAILS]: ChildEidDetailsScreen,
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_FATCA]: ChildFatcaScreen,
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_DELIVERY_ADDRESS]: ChildDeliveryAddressScreen,
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_USERNAME]: ETBChildOnboardCreateUserNameScreen,
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD]: ETBChildOnboardCreateUserPasswordScreen,
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED]: ChildAccountCreatedScreen,
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN]: ChildOnboardingErrorScreen,
})
