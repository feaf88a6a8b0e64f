import { ROUTE_DASHBOARD_CUSTOMIZE } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** The customer chooses what the home shows. */
export const customiseRoutes = journey('signedIn', () => import('./CustomiseStack'), {
  [ROUTE_DASHBOARD_CUSTOMIZE]: screen({ entry: true }),
})
