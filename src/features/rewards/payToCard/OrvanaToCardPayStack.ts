import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { OrvanaTNC } from '../components/terms'
import { payToCardRoutes } from './routes'
import ConversionDetail from './screens/ConversionDetail'
import Fail from './screens/PayToCardFail'
import Review from './screens/PayToCardReview'
import Success from './screens/PayToCardSuccess'

export default stack(payToCardRoutes, {
  [names.ROUTE_ORVANA_TO_CARD_CONVERSION_DETAIL]: ConversionDetail,
  [names.ROUTE_ORVANA_TO_CARD_REVIEW]: Review,
  [names.ROUTE_ORVANA_TO_CARD_SUCCESS]: Success,
  [names.ROUTE_ORVANA_TO_CARD_TNC]: OrvanaTNC,
  [names.ROUTE_ORVANA_TO_CARD_FAIL]: Fail,
})
