import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The choice of language and the screens after it. */
export const languageRoutes = journey('always', () => import('./LanguageStack'), {
  [names.ROUTE_SIGNIN_SCREEN]: screen(),
  [names.ROUTE_APP_LANGUAGE_SWITCH]: screen(),
  [names.ROUTE_CUSTOMER_INITIAL_LANDING_SCREEN]: screen(),
})
