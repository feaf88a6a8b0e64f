import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

export const appNotificationRoutes = journey('signedIn', () => import('./AppNotificationStack'), {
  [names.NAVIGATOR_APP_NOTIFICATION]: names.ROUTE_APP_NOTIFICATION_LIST,
  [names.ROUTE_APP_NOTIFICATION_LIST]: screen({ entry: true, needs: ActionKeys.NOTIFICATIONS_VIEW }),
})
