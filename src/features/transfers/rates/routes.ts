import { NAVIGATOR_FOREX_ALERT, ROUTE_EXCHANGE_RATE, ROUTE_FOREX_ADD_CURRENCT } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const forexAlertRoutes = journey('signedIn', () => import('./ForexAlertStack'), {
  [NAVIGATOR_FOREX_ALERT]: ROUTE_EXCHANGE_RATE,
  [ROUTE_EXCHANGE_RATE]: screen({ entry: true, hub: true }),
  [ROUTE_FOREX_ADD_CURRENCT]: screen(),
})
