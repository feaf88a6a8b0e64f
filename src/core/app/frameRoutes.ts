import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The sign-in screens, at the bottom of the stack until the sign-in is complete. Then only a sign-out opens them. */
export const signInRoutes = journey('beforeSignIn', undefined, {
  [names.NAVIGATOR_PRE_LOGIN]: screen<{ screenName?: string; BioSignIn?: boolean }>({ hub: true }),
  [names.ROUTE_NEW_OR_EXISTING_USER_SCREEN]: names.NAVIGATOR_PRE_LOGIN,
  [names.ROUTE_LOGIN_SETUP_USERNAME]: names.NAVIGATOR_PRE_LOGIN,
  [names.BIOMETRIC_SIGNIN]: names.NAVIGATOR_PRE_LOGIN,
})

/** The tabs, and screens that must open without loading code. Their components are in `RootStackNavigator`. */
export const frameRoutes = journey('always', undefined, {
  [names.ROUTE_DASHBOARD]: screen({ entry: true, needs: null, hub: true }),
  [names.NAVIGATOR_POST_LOGIN]: names.ROUTE_DASHBOARD,
  [names.BOTTOM_TAB_NAVIGATOR]: names.ROUTE_DASHBOARD,
  [names.ROUTE_REDIRECT_HANDLER]: screen(),
  [names.ROUTE_CMN_MESSAGE]: screen<{ info: MessageScreenInfo }>({ shared: true }),
})
