import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const rmInfoRoutes = journey('signedIn', () => import('./RmInfoStack'), {
  [names.ROUTE_RM_INFO_SCREEN]: screen({ entry: true }),
})
