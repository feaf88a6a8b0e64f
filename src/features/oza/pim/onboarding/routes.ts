import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AccountInfo } from '@/features/identity/onboarding/state'
import { ActionKeys } from '@/core/session/actionKeys'
import type { OcrProperties } from '@/features/identity/shared/documents'

/** The journey in which a customer opens an account for a child. */
export const pimChildOnboardingRoutes = journey('signedIn', () => import('./PimChildOnboardingStack'), {
  [names.NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK]: names.ROUTE_PIMCHILD_ETB_ONBOARDING_FEATURES,
  // Links set `targetRoute`. In that case it is unknown whether the customer has this offer.
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_FEATURES]: screen<{ targetRoute?: string }>({
    entry: ['targetRoute'],
    needs: ActionKeys.OZA_PIM_ACCOUNTS_APPLY,
  }),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_WELCOME]: screen(),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_STEPS]: screen(),
  // `application` identifies the stored input until the child's ID is known, because each application may be for
  // another child.
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_CONTACT_INFO]: screen<{ application?: string }>(),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_EID]: screen<{ application?: string }>(),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_EID_DETAILS]: screen<{ read: OcrProperties }>(),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_FATCA]: screen(),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_DELIVERY_ADDRESS]: screen(),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_USERNAME]: screen(),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_PASSWORD]: screen(),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_ACCOUNT_CREATED]: screen<{
    name: string
    username: string
    account?: Partial<AccountInfo>
  }>(),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_ERROR_SCREEN]: screen<{
    errorCode: string
    /** The account is open, and only the login is missing. */
    lacksLogin?: boolean
    /** The child may have a login with this name, because the response was lost. */
    sentUsername?: string
  }>(),
})
