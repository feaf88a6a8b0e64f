import { ROUTE_LIMIT_MANAGEMENT_LISTING, ROUTE_LIMIT_MANAGEMENT_VIEW } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const limitManagementRoutes = journey('signedIn', () => import('./LimitManagementStack'), {
  [ROUTE_LIMIT_MANAGEMENT_LISTING]: screen({ entry: true }),
  [ROUTE_LIMIT_MANAGEMENT_VIEW]: screen<{ serviceCode: string; categoryCode: string; title: string }>(),
})
