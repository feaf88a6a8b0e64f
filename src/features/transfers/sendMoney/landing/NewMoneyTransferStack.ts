import '../texts'
import { ROUTE_SEND_MONEY_LANDING_PAGE } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { sendMoneyLandingRoutes } from './routes'
import SendMoneyLandingScreen from './screens/SendMoneyLandingScreen'

export default stack(sendMoneyLandingRoutes, {
  [ROUTE_SEND_MONEY_LANDING_PAGE]: SendMoneyLandingScreen,
})
