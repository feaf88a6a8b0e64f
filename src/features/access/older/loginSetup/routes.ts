import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The older sign-in by mobile number, in single steps. Only links from the content system open it. */
export const loginSetupRoutes = journey('beforeSignIn', () => import('./LoginSetupStack'), {
  [names.ROUTE_SIGNIN]: screen(),
  [names.ROUTE_LOGIN_SETUP_MOBILE]: screen(),
  [names.ROUTE_LOGIN_SETUP_PASSWORD]: screen<{ username?: string; type?: string }>(),
  [names.ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD]: screen<{ username?: string }>(),
  [names.ROUTE_DEVICE_SETUP_INTRO]: screen(),
  [names.ROUTE_PASSCODE_SELECT]: screen<{ isOwner?: boolean }>(),
  [names.ROUTE_PASSCODE_CONFIRM]: screen(),
  [names.ROUTE_PASSCODE_ENTER]: screen(),
})
