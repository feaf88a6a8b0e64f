import type { MessageScreenInfo } from '@/core/components/messages/CommonMessageScreen'
import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The first screens, beneath all journeys until the customer is let in. Afterwards only a sign-out leads there. */
export const signInRoutes = journey('beforeSignIn', undefined, {
  [names.NAVIGATOR_PRE_LOGIN]: screen<{ screenName?: string; BioSignIn?: boolean }>({ hub: true }),
  [names.ROUTE_NEW_OR_EXISTING_USER_SCREEN]: names.NAVIGATOR_PRE_LOGIN,
  [names.ROUTE_LOGIN_SETUP_USERNAME]: names.NAVIGATOR_PRE_LOGIN,
  [names.BIOMETRIC_SIGNIN]: names.NAVIGATOR_PRE_LOGIN,
})

/** The tabs, and what must open without any code being fetched. `RootStackNavigator` has the screens. */
export const frameRoutes = journey('always', undefined, {
  [names.ROUTE_DASHBOARD]: screen({ entry: true, needs: null, hub: true }),
  [names.NAVIGATOR_POST_LOGIN]: names.ROUTE_DASHBOARD,
  [names.BOTTOM_TAB_NAVIGATOR]: names.ROUTE_DASHBOARD,
  [names.ROUTE_REDIRECT_HANDLER]: screen(),
  [names.ROUTE_CMN_MESSAGE]: screen<{ info: MessageScreenInfo }>({ shared: true }),
})
