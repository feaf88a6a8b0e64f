import {
  APP_UPDATE_SCREEN,
  ROUTE_DEEPLINK_ENT_SCREEN,
  ROUTE_NOTIFICATION_PERMISSION,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** What stands before the app, before the home and before a service that a link opens. */
export const gateRoutes = journey('always', () => import('./GatesStack'), {
  [APP_UPDATE_SCREEN]: screen<{ force_update_store_url?: string }>(),
  [ROUTE_NOTIFICATION_PERMISSION]: screen(),
  [ROUTE_DEEPLINK_ENT_SCREEN]: screen<{ targetRoute?: string; ent?: string }>(),
})
