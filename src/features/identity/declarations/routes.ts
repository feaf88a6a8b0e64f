import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CrsDeclaration, CrsEntry } from './state'

export const declarationRoutes = journey('signedIn', () => import('./DeclarationsStack'), {
  [names.NAVIGATOR_DECLARATIONS]: names.ROUTE_CHOOSE_DECLARATION,
  [names.ROUTE_CHOOSE_DECLARATION]: screen({ entry: true, needs: null, hub: true }),
  [names.ROUTE_CRS]: screen<{ saved?: Partial<CrsDeclaration> }>(),
  [names.ROUTE_CRS_FORM]: screen<{ crsList: CrsEntry[]; addToList: (entry: CrsEntry) => void }>({ shared: true }),
})
