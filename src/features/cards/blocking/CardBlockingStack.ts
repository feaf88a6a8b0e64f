import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardBlockingRoutes } from './routes'
import Blocking from './screens/Blocking'
import BlockingFail from './screens/BlockingFail'
import BlockingSuccess from './screens/BlockingSuccess'

export default stack(cardBlockingRoutes, {
  [names.ROUTE_CARD_BLOCKING]: Blocking,
  [names.ROUTE_CARD_BLOCKING_SUCCESS]: BlockingSuccess,
  [names.ROUTE_CARD_BLOCKING_FAIL]: BlockingFail,
})
