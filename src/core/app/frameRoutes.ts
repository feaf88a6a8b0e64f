import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import {
  BIOMETRIC_SIGNIN,
  BOTTOM_TAB_NAVIGATOR,
  NAVIGATOR_POST_LOGIN,
  NAVIGATOR_PRE_LOGIN,
  ROUTE_CMN_MESSAGE,
  ROUTE_DASHBOARD,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_NEW_OR_EXISTING_USER_SCREEN,
  ROUTE_REDIRECT_HANDLER,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The first screens, beneath all journeys until the customer is let in. Afterwards only a sign-out leads there. */
export const signInRoutes = journey('beforeSignIn', undefined, {
  [NAVIGATOR_PRE_LOGIN]: screen<{ screenName?: string; BioSignIn?: boolean }>({ hub: true }),
  [ROUTE_NEW_OR_EXISTING_USER_SCREEN]: NAVIGATOR_PRE_LOGIN,
  [ROUTE_LOGIN_SETUP_USERNAME]: NAVIGATOR_PRE_LOGIN,
  [BIOMETRIC_SIGNIN]: NAVIGATOR_PRE_LOGIN,
})

/** The tabs, and what must open without any code being fetched. `RootStackNavigator` has the screens. */
export const frameRoutes = journey('always', undefined, {
  [ROUTE_DASHBOARD]: screen({ entry: true, hub: true }),
  [NAVIGATOR_POST_LOGIN]: ROUTE_DASHBOARD,
  [BOTTOM_TAB_NAVIGATOR]: ROUTE_DASHBOARD,
  [ROUTE_REDIRECT_HANDLER]: screen(),
  [ROUTE_CMN_MESSAGE]: screen<{ info: MessageScreenInfo }>({ shared: true }),
})
