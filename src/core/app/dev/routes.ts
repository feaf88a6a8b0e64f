import { ROUTE_KIT } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const kitRoutes = journey('always', () => import('./KitStack'), {
  [ROUTE_KIT]: screen<{ section?: string }>(),
})
