import {
  ROUTE_DEVICE_SETUP_INTRO,
  ROUTE_LOGIN_SETUP_MOBILE,
  ROUTE_LOGIN_SETUP_PASSWORD,
  ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD,
  ROUTE_PASSCODE_CONFIRM,
  ROUTE_PASSCODE_ENTER,
  ROUTE_PASSCODE_SELECT,
  ROUTE_SIGNIN,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The older sign-in, in single steps by mobile number. Only the editors' content can lead here. */
export const loginSetupRoutes = journey('beforeSignIn', () => import('./LoginSetupStack'), {
  [ROUTE_SIGNIN]: screen(),
  [ROUTE_LOGIN_SETUP_MOBILE]: screen(),
  [ROUTE_LOGIN_SETUP_PASSWORD]: screen<{ username?: string; type?: string }>(),
  [ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD]: screen<{ username?: string }>(),
  [ROUTE_DEVICE_SETUP_INTRO]: screen(),
  [ROUTE_PASSCODE_SELECT]: screen<{ isOwner?: boolean }>(),
  [ROUTE_PASSCODE_CONFIRM]: screen(),
  [ROUTE_PASSCODE_ENTER]: screen(),
})
