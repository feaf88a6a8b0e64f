import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The customer chooses what the home shows. */
export const customiseRoutes = journey('signedIn', () => import('./CustomiseStack'), {
  [names.ROUTE_DASHBOARD_CUSTOMIZE]: screen({ entry: true, needs: null }),
})
