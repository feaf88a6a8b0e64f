import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'

export const kitRoutes = journey('always', () => import('./KitStack'), {
  [names.ROUTE_KIT]: screen<{ section?: string }>(),
})
