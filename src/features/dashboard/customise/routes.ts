import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

/** Lets the customer choose the widgets of the home. */
export const customiseRoutes = journey('signedIn', () => import('./CustomiseStack'), {
  [names.ROUTE_DASHBOARD_CUSTOMIZE]: screen({ entry: true, needs: null }),
})
