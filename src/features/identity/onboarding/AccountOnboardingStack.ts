import {
  ROUTE_ONBOARDING_ACCOUNT_OPEN_DONE,
  ROUTE_ONBOARDING_ADD_DELIVERY_DETAILS,
  ROUTE_ONBOARDING_ADD_IDENTITY_VERIFICATION,
  ROUTE_ONBOARDING_CAPTURE_VERIFY_EID,
  ROUTE_ONBOARDING_CONTACT_DETAILS,
  ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_NAME,
  ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_PASSWORD,
  ROUTE_ONBOARDING_ENTER_EMPLOYMENT_DETAILS,
  ROUTE_ONBOARDING_OTP_GENERATING,
  ROUTE_ONBOARDING_PRODUCTS_SELECTION,
  ROUTE_ONBOARDING_PRODUCTS_SELECTION_MORE,
  ROUTE_ONBOARDING_SELECT_BUSINESS_INDUSTRIES,
  ROUTE_ONBOARDING_SELECT_EMPLOYMENT_DETAILS,
  ROUTE_ONBOARDING_SELECT_TAX_DETAILS,
  ROUTE_ONBOARDING_WELCOME_BENEFITS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { accountOnboardingRoutes } from './routes'
import { CaptureVerifyEidScreen } from './screens/CaptureVerifyEidScreen'
import { OnboardingTaxDetailsScreen } from './screens/OnboardingTaxDetailsScreen'
import { WelcomeBenefitsScreen } from './screens/WelcomeBenefitsScreen'
import { ContactDetailsScreen, OnboardingOtpScreen } from './screens/contactScreens'
import { AccountOpenDoneScreen, CreateUserNameScreen, CreateUserPasswordScreen } from './screens/credentialScreens'
import { OnboardingDeliveryDetailsScreen, OnboardingIdentityVerificationScreen } from './screens/deliveryScreens'
import {
  BusinessIndustriesScreen,
  EnterEmploymentDetailsScreen,
  SelectEmploymentScreen,
} from './screens/employmentScreens'
import { OnboardingProductSelectionScreen, ProductMoreDetailsScreen } from './screens/productScreens'

export default stack(accountOnboardingRoutes, {
  [ROUTE_ONBOARDING_WELCOME_BENEFITS]: WelcomeBenefitsScreen,
  [ROUTE_ONBOARDING_CONTACT_DETAILS]: ContactDetailsScreen,
  [ROUTE_ONBOARDING_OTP_GENERATING]: OnboardingOtpScreen,
  [ROUTE_ONBOARDING_CAPTURE_VERIFY_EID]: CaptureVerifyEidScreen,
  [ROUTE_ONBOARDING_SELECT_EMPLOYMENT_DETAILS]: SelectEmploymentScreen,
  [ROUTE_ONBOARDING_ENTER_EMPLOYMENT_DETAILS]: EnterEmploymentDetailsScreen,
  [ROUTE_ONBOARDING_SELECT_BUSINESS_INDUSTRIES]: BusinessIndustriesScreen,
  [ROUTE_ONBOARDING_PRODUCTS_SELECTION]: OnboardingProductSelectionScreen,
  [ROUTE_ONBOARDING_PRODUCTS_SELECTION_MORE]: ProductMoreDetailsScreen,
  [ROUTE_ONBOARDING_SELECT_TAX_DETAILS]: OnboardingTaxDetailsScreen,
  [ROUTE_ONBOARDING_ADD_IDENTITY_VERIFICATION]: OnboardingIdentityVerificationScreen,
  [ROUTE_ONBOARDING_ADD_DELIVERY_DETAILS]: OnboardingDeliveryDetailsScreen,
  [ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_NAME]: CreateUserNameScreen,
  [ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_PASSWORD]: CreateUserPasswordScreen,
  [ROUTE_ONBOARDING_ACCOUNT_OPEN_DONE]: AccountOpenDoneScreen,
})
