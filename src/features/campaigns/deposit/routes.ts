import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'

export const megaCampaignRoutes = journey('signedIn', () => import('./MegaCampaignStack'), {
  [names.ROUTE_CASA_CAMPAIGNS_MEGA]: screen({ entry: true, needs: ActionKeys.MEGA_BANNER_VIEW }),
})
