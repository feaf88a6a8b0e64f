import {
  ROUTE_APP_LANGUAGE_SWITCH,
  ROUTE_CUSTOMER_INITIAL_LANDING_SCREEN,
  ROUTE_SIGNIN_SCREEN,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The choice of the language, and what follows it. */
export const languageRoutes = journey('always', () => import('./LanguageStack'), {
  [ROUTE_SIGNIN_SCREEN]: screen(),
  [ROUTE_APP_LANGUAGE_SWITCH]: screen(),
  [ROUTE_CUSTOMER_INITIAL_LANDING_SCREEN]: screen(),
})
