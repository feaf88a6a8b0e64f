import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const appNotificationRoutes = journey('signedIn', () => import('./AppNotificationStack'), {
  [names.NAVIGATOR_APP_NOTIFICATION]: names.ROUTE_APP_NOTIFICATION_LIST,
  [names.ROUTE_APP_NOTIFICATION_LIST]: screen({ entry: true }),
})
