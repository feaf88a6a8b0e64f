import { ROUTE_TRANSACTION_ALERTS_SCREEN } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const transactionAlertsRoutes = journey('signedIn', () => import('./AlertsStack'), {
  [ROUTE_TRANSACTION_ALERTS_SCREEN]: screen({ entry: true }),
})
