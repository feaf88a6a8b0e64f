import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

type Contact = {
  mobileNumber: string
  email: string
  selectedProductCode: string
  promoCode: string
  doNotCall: boolean
}
export type MoreDetails = {
  heading: string
  title: string
  details: { icon: string; title: string; description: string }[]
}

/** Opens a first account of the digital brand, without a branch visit or a signature. */
export const accountOnboardingRoutes = journey('beforeSignIn', () => import('./AccountOnboardingStack'), {
  [names.NAVIGATOR_ACCOUNT_ONBOARDING]: names.ROUTE_ONBOARDING_WELCOME_BENEFITS,
  [names.ROUTE_ONBOARDING_WELCOME_BENEFITS]: screen({ entry: true, needs: null }),
  [names.ROUTE_ONBOARDING_CONTACT_DETAILS]: screen(),
  [names.ROUTE_ONBOARDING_OTP_GENERATING]: screen<{ apiPayload: Contact }>(),
  [names.ROUTE_ONBOARDING_CAPTURE_VERIFY_EID]: screen(),
  [names.ROUTE_ONBOARDING_SELECT_EMPLOYMENT_DETAILS]: screen(),
  [names.ROUTE_ONBOARDING_ENTER_EMPLOYMENT_DETAILS]: screen(),
  [names.ROUTE_ONBOARDING_SELECT_BUSINESS_INDUSTRIES]: screen(),
  [names.ROUTE_ONBOARDING_PRODUCTS_SELECTION]: screen(),
  [names.ROUTE_ONBOARDING_PRODUCTS_SELECTION_MORE]: screen<{ moreDetails?: MoreDetails }>(),
  [names.ROUTE_ONBOARDING_SELECT_TAX_DETAILS]: screen(),
  [names.ROUTE_ONBOARDING_ADD_IDENTITY_VERIFICATION]: screen(),
  [names.ROUTE_ONBOARDING_ADD_DELIVERY_DETAILS]: screen(),
  [names.ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_NAME]: screen(),
  [names.ROUTE_ONBOARDING_CREATE_USER_CREDENTIALS_PASSWORD]: screen(),
  [names.ROUTE_ONBOARDING_ACCOUNT_OPEN_DONE]: screen(),
})
