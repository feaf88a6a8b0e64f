import {
  ROUTE_CARD_BLOCKING,
  ROUTE_CARD_BLOCKING_FAIL,
  ROUTE_CARD_BLOCKING_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardBlockingRoutes } from './routes'
import { Blocking, BlockingFail, BlockingSuccess } from './screens'

export default stack(cardBlockingRoutes, {
  [ROUTE_CARD_BLOCKING]: Blocking,
  [ROUTE_CARD_BLOCKING_SUCCESS]: BlockingSuccess,
  [ROUTE_CARD_BLOCKING_FAIL]: BlockingFail,
})
