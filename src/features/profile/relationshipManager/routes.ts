import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

export const rmInfoRoutes = journey('signedIn', () => import('./RmInfoStack'), {
  [names.ROUTE_RM_INFO_SCREEN]: screen({ entry: true, needs: ActionKeys.RM_DETAILS_VIEW }),
})
