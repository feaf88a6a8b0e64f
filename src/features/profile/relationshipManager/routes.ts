import { ROUTE_RM_INFO_SCREEN } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const rmInfoRoutes = journey('signedIn', () => import('./RmInfoStack'), {
  [ROUTE_RM_INFO_SCREEN]: screen({ entry: true }),
})
