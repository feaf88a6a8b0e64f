import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cashbackRoutes } from './routes'
import CashbackDetails from './screens/CashbackDetails'
import CashbackFAQ from './screens/CashbackFAQ'
import CashbackFail from './screens/CashbackFail'
import CashbackSuccess from './screens/CashbackSuccess'

export default stack(cashbackRoutes, {
  [names.ROUTE_CARD_CASHBACK_DETAIL]: CashbackDetails,
  [names.ROUTE_CARD_CASHBACK_SUCCESS]: CashbackSuccess,
  [names.ROUTE_CARD_CASHBACK_FAIL]: CashbackFail,
  [names.ROUTE_CARD_CASHBACK_FAQ]: CashbackFAQ,
})
