import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const transactionAlertsRoutes = journey('signedIn', () => import('./AlertsStack'), {
  [names.ROUTE_TRANSACTION_ALERTS_SCREEN]: screen({ entry: true, needs: null }),
})
