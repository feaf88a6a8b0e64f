import {
  NAVIGATOR_ORVANA_POS_STACK,
  ROUTE_ORVANA_POS_STOREDASHBOARD,
  ROUTE_ORVANA_POS_STOREDETAIL,
  ROUTE_ORVANA_POS_STORELIST,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Store } from './stores'

export const orvanaPosRoutes = journey('signedIn', () => import('./OrvanaPosStack'), {
  [NAVIGATOR_ORVANA_POS_STACK]: ROUTE_ORVANA_POS_STOREDASHBOARD,
  [ROUTE_ORVANA_POS_STOREDASHBOARD]: screen({ entry: true }),
  [ROUTE_ORVANA_POS_STORELIST]: screen(),
  [ROUTE_ORVANA_POS_STOREDETAIL]: screen<{ store: Store }>(),
})
