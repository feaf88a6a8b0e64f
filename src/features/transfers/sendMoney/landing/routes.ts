import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import { BottomNavs } from '@/core/navigation/bottomNavs'

export const sendMoneyLandingRoutes = journey('signedIn', () => import('./NewMoneyTransferStack'), {
  [names.NAVIGATOR_NEW_MONEY_TRANSFER]: names.ROUTE_SEND_MONEY_LANDING_PAGE,
  [names.ROUTE_SEND_MONEY_LANDING_PAGE]: screen<{ enableBack?: boolean }>({
    entry: true,
    needs: ActionKeys.GMONEY_TRANSFER_VIEW,
    tab: BottomNavs.MoneyTransfers,
  }),
})
