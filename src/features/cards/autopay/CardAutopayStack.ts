import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardAutopayRoutes } from './routes'
import AutopayRegister from './screens/AutopayRegister'

export default stack(cardAutopayRoutes, {
  [names.ROUTE_CARD_AUTOPAY_REGISTER]: AutopayRegister,
})
