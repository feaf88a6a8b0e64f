import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const forexAlertRoutes = journey('signedIn', () => import('./ForexAlertStack'), {
  [names.NAVIGATOR_FOREX_ALERT]: names.ROUTE_EXCHANGE_RATE,
  [names.ROUTE_EXCHANGE_RATE]: screen({ entry: true, needs: null, hub: true }),
  [names.ROUTE_FOREX_ADD_CURRENCT]: screen(),
})
