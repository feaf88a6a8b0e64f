import '../texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import OrvanaTNC from '../shared/screens/OrvanaTNC'
import { payToCardRoutes } from './routes'
import ConversionDetail from './screens/ConversionDetail'
import PayToCardFail from './screens/PayToCardFail'
import PayToCardReview from './screens/PayToCardReview'
import PayToCardSuccess from './screens/PayToCardSuccess'

export default stack(payToCardRoutes, {
  [names.ROUTE_ORVANA_TO_CARD_CONVERSION_DETAIL]: ConversionDetail,
  [names.ROUTE_ORVANA_TO_CARD_REVIEW]: PayToCardReview,
  [names.ROUTE_ORVANA_TO_CARD_SUCCESS]: PayToCardSuccess,
  [names.ROUTE_ORVANA_TO_CARD_TNC]: OrvanaTNC,
  [names.ROUTE_ORVANA_TO_CARD_FAIL]: PayToCardFail,
})
