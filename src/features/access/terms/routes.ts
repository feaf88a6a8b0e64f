import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { TncConfig } from './screens/TncAcceptanceScreen'

/** The terms step, for any journey. */
export const termsRoutes = journey('always', () => import('./TermsStack'), {
  [names.ROUTE_TnC]: screen<{ config?: TncConfig }>({ shared: true }),
  [names.ACCEPT_TERMS_AND_CONDITIONS_SCREEN]: screen(),
  [names.ROUTE_RESET]: screen(),
})
