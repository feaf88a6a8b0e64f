import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AccountInfo } from '@/features/identity/onboarding/state'
import { ActionKeys } from '@/core/session/actionKeys'
import type { OcrProperties } from '@/features/identity/shared/documents'

/** A customer opens an account for a child. */
export const pimChildOnboardingRoutes = journey('signedIn', () => import('./PimChildOnboardingStack'), {
  [names.NAVIGATOR_PIMCHILD_ETB_ONBOARDING_STACK]: names.ROUTE_PIMCHILD_ETB_ONBOARDING_FEATURES,
  // A link sets `targetRoute`: nobody has checked yet that the offer is for this customer.
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_FEATURES]: screen<{ targetRoute?: string }>({
    entry: ['targetRoute'],
    needs: ActionKeys.OZA_PIM_ACCOUNTS_APPLY,
  }),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_WELCOME]: screen(),
  [names.ROUTE_PIMCHILD_ETB_ONBOARDING_STEPS]: screen(),
  // Which application the answers are kept for, until the child's ID is known: another one is about another child.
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
    /** The account is open already. */
    lacksLogin?: boolean
    /** The child may have a login by this name: the bank's answer was lost. */
    sentUsername?: string
  }>(),
})
