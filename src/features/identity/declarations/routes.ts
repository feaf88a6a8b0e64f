import {
  NAVIGATOR_DECLARATIONS,
  ROUTE_CHOOSE_DECLARATION,
  ROUTE_CRS,
  ROUTE_CRS_FORM,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CrsDeclaration, CrsEntry } from './state'

export const declarationRoutes = journey('signedIn', () => import('./DeclarationsStack'), {
  [NAVIGATOR_DECLARATIONS]: ROUTE_CHOOSE_DECLARATION,
  [ROUTE_CHOOSE_DECLARATION]: screen({ entry: true, hub: true }),
  [ROUTE_CRS]: screen<{ saved?: Partial<CrsDeclaration> }>(),
  [ROUTE_CRS_FORM]: screen<{ crsList: CrsEntry[]; addToList: (entry: CrsEntry) => void }>({ shared: true }),
})
