import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const limitManagementRoutes = journey('signedIn', () => import('./LimitManagementStack'), {
  [names.ROUTE_LIMIT_MANAGEMENT_LISTING]: screen({ entry: true, needs: null }),
  [names.ROUTE_LIMIT_MANAGEMENT_VIEW]: screen<{ serviceCode: string; categoryCode: string; title: string }>(),
})
