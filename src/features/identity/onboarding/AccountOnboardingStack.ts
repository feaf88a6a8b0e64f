import './texts'
import '../shared/texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { accountOnboardingRoutes } from './routes'
import AccountOpenDoneScreen from './screens/AccountOpenDoneScreen'
import BusinessIndustriesScreen from './screens/BusinessIndustriesScreen'
import CaptureVerifyEidScreen from './screens/CaptureVerifyEidScreen'
import ContactDetailsScreen from './screens/ContactDetailsScreen'
import CreateUserNameScreen from './screens/CreateUserNameScreen'
import CreateUserPasswordScreen from './screens/CreateUserPasswordScreen'
import EnterEmploymentDetailsScreen from './screens/EnterEmploymentDetailsScreen'
import OnboardingDeliveryDetailsScreen from './screens/OnboardingDeliveryDetailsScreen'
import OnboardingIdentityVerificationScreen from './screens/OnboardingIdentityVerificationScreen'
import OnboardingOtpScreen from './screens/OnboardingOtpScreen'
import OnboardingProductSelectionScreen from './screens/OnboardingProductSelectionScreen'
import OnboardingTaxDetailsScreen from './screens/OnboardingTaxDetailsScreen'
import ProductMoreDetailsScreen from './screens/ProductMoreDetailsScreen'
import SelectEmploymentScreen from './screens/SelectEmploymentScreen'
import WelcomeBenefitsScreen from './screens/WelcomeBenefitsScreen'

export default stack(accountOnboardingRoutes, {
  [names.ROUTE_ONBOARDING_WELCOME_BENEFITS]: WelcomeBenefitsScreen,
  [names.ROUTE_ONBOARDING_CONTACT_DETAILS]: ContactDetailsScreen,
  [names.ROUTE_ONBOARDING_OTP_GENERATING]: OnboardingOtpScreen,
  [names.ROUTE_ONBOARDING_CAPTURE_VERIFY_EID]: CaptureVerifyEidScreen,
  [names.ROUTE_ONBOARDING_SELECT_EMPLOYMENT_DETAILS]: SelectEmploymentScreen,
  [names.ROUTE_ONBOARDING_ENTER_EMPLOYMENT_DETAILS]: EnterEmploymentDetailsScreen,
  [names.ROUTE_ONBOARDING_SELECT_BUSINESS_INDUSTRIES]: BusinessIndustriesScreen,
  [names.ROUTE_ONBOARDING_PRODUCTS_SELECTION]: OnboardingProductSelectionScreen,
  [names.ROUTE_ONBOARDING_PRODUCTS_SELECTION_MORE]: ProductMoreDetailsScreen,
  [names.ROUTE_ONBOARDING_SELECT_TAX_DETAILS]: OnboardingTaxDetailsScreen,
  [names.ROUTE_ONBOARDING_ADD_IDENTITY_VERIFICATION]: OnboardingIdentityVerificationScreen,
  [names.ROUTE_ONBOARDING_ADD_DELIVERY_DETAILS]: OnboardingDeliveryDetailsScreen,
  [names.ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_NAME]: CreateUserNameScreen,
  [names.ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_PASSWORD]: CreateUserPasswordScreen,
  [names.ROUTE_ONBOARDING_ACCOUNT_OPEN_DONE]: AccountOpenDoneScreen,
})
