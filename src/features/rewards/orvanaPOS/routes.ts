import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { Store } from './stores'

export const orvanaPosRoutes = journey('signedIn', () => import('./OrvanaPosStack'), {
  [names.NAVIGATOR_ORVANA_POS_STACK]: names.ROUTE_ORVANA_POS_STOREDASHBOARD,
  [names.ROUTE_ORVANA_POS_STOREDASHBOARD]: screen({ entry: true, needs: ActionKeys.ORVANAREWARDS_VIEW }),
  [names.ROUTE_ORVANA_POS_STORELIST]: screen(),
  [names.ROUTE_ORVANA_POS_STOREDETAIL]: screen<{ store: Store }>(),
})
