import { ROUTE_CARD_AUTOPAY_REGISTER } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { AutopayRegister } from './AutopayRegister'
import { cardAutopayRoutes } from './routes'

export default stack(cardAutopayRoutes, {
  [ROUTE_CARD_AUTOPAY_REGISTER]: AutopayRegister,
})
