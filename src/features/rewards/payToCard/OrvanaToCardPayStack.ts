import {
  ROUTE_ORVANA_TO_CARD_CONVERSION_DETAIL,
  ROUTE_ORVANA_TO_CARD_FAIL,
  ROUTE_ORVANA_TO_CARD_REVIEW,
  ROUTE_ORVANA_TO_CARD_SUCCESS,
  ROUTE_ORVANA_TO_CARD_TNC,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { OrvanaTNC } from '../components/terms'
import { payToCardRoutes } from './routes'
import { ConversionDetail, Fail, Review, Success } from './screens/payToCard'

export default stack(payToCardRoutes, {
  [ROUTE_ORVANA_TO_CARD_CONVERSION_DETAIL]: ConversionDetail,
  [ROUTE_ORVANA_TO_CARD_REVIEW]: Review,
  [ROUTE_ORVANA_TO_CARD_SUCCESS]: Success,
  [ROUTE_ORVANA_TO_CARD_TNC]: OrvanaTNC,
  [ROUTE_ORVANA_TO_CARD_FAIL]: Fail,
})
