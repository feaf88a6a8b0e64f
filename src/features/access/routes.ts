import { ROUTE_RESET, ROUTE_SIGNIN, ROUTE_TnC } from '@/core/navigation/routeNames'
import { lazyScreen } from '@/core/navigation/screens'

/** Screens of the sign-in that more than one stack shows. */
export const authRoutesMap = {
  [ROUTE_SIGNIN]: lazyScreen(() => import('./loginSetup/screens/UsernameScreen')),
  [ROUTE_RESET]: lazyScreen(() => import('./terms/screens/SuggestResetScreen')),
  [ROUTE_TnC]: lazyScreen(() => import('./terms/screens/TncAcceptanceScreen')),
}
