import { NAVIGATOR_APP_NOTIFICATION, ROUTE_APP_NOTIFICATION_LIST } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const appNotificationRoutes = journey('signedIn', () => import('./AppNotificationStack'), {
  [NAVIGATOR_APP_NOTIFICATION]: ROUTE_APP_NOTIFICATION_LIST,
  [ROUTE_APP_NOTIFICATION_LIST]: screen({ entry: true }),
})
