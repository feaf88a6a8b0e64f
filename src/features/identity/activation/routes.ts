import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** What the bank still needs to activate a first account. */
export const activationRoutes = journey('signedIn', () => import('./ActivationStack'), {
  [names.ROUTE_ACTIVATION_QUESTIONS]: screen({ entry: true, needs: null }),
  [names.ROUTE_SUBMIT_DOCS_CHECK_ACCOUNT_ACTIVATION]: screen({ entry: true, needs: null }),
  [names.ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_PASSPORT]: screen(),
  [names.ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_VISA]: screen(),
  [names.ROUTE_ONBOARDING_ACCOUNT_ACTIVATION_UPLOAD_SPONSORSHIP_DOCUMENT]: screen(),
  [names.ROUTE_POST_LOGIN_UPLOAD_SUCCESS]: screen(),
})
