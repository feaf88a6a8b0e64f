import { NAVIGATOR_NEW_MONEY_TRANSFER, ROUTE_SEND_MONEY_LANDING_PAGE } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { BottomNavs } from '@/core/navigation/bottomNavs'

export const sendMoneyLandingRoutes = journey('signedIn', () => import('./NewMoneyTransferNavigator'), {
  [NAVIGATOR_NEW_MONEY_TRANSFER]: ROUTE_SEND_MONEY_LANDING_PAGE,
  [ROUTE_SEND_MONEY_LANDING_PAGE]: screen<{ enableBack?: boolean }>({ entry: true, tab: BottomNavs.MoneyTransfers }),
})
