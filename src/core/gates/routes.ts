import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** Screens that may come before the app, the home, or a service that a link opens. */
export const gateRoutes = journey('always', () => import('./GatesStack'), {
  [names.APP_UPDATE_SCREEN]: screen<{ force_update_store_url?: string }>(),
  [names.ROUTE_NOTIFICATION_PERMISSION]: screen(),
  [names.ROUTE_DEEPLINK_ENT_SCREEN]: screen<{ targetRoute?: string; ent?: string }>(),
})
