import {
  ROUTE_LOGIN_SETUP_MOBILE,
  ROUTE_LOGIN_SETUP_PASSWORD,
  ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD,
  ROUTE_SIGNIN,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The sign-in in single steps. */
export const loginSetupRoutes = journey('beforeSignIn', () => import('./LoginSetupStack'), {
  [ROUTE_SIGNIN]: screen(),
  [ROUTE_LOGIN_SETUP_MOBILE]: screen(),
  [ROUTE_LOGIN_SETUP_PASSWORD]: screen<{ username?: string; type?: string }>(),
  [ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD]: screen<{ username?: string }>(),
})
