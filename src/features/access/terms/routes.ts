import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { TncConfig } from './screens/TncAcceptanceScreen'

/** Terms to accept, as a step of any journey. */
export const termsRoutes = journey('always', () => import('./TermsStack'), {
  [names.ROUTE_TnC]: screen<{ config?: TncConfig }>({ shared: true }),
  [names.ACCEPT_TERMS_AND_CONDITIONS_SCREEN]: screen(),
  [names.ROUTE_RESET]: screen(),
})
