import { ACCEPT_TERMS_AND_CONDITIONS_SCREEN, ROUTE_RESET, ROUTE_TnC } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { TncConfig } from './screens/TncAcceptanceScreen'

/** Terms to accept, as a step of any journey. */
export const termsRoutes = journey('always', () => import('./TermsStack'), {
  [ROUTE_TnC]: screen<{ config?: TncConfig }>({ shared: true }),
  [ACCEPT_TERMS_AND_CONDITIONS_SCREEN]: screen(),
  [ROUTE_RESET]: screen(),
})
