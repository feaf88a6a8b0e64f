import {
  ROUTE_CARD_CASHBACK_DETAIL,
  ROUTE_CARD_CASHBACK_FAIL,
  ROUTE_CARD_CASHBACK_FAQ,
  ROUTE_CARD_CASHBACK_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cashbackRoutes } from './routes'
import { CashbackDetails, CashbackFail, CashbackFAQ, CashbackSuccess } from './screens'

export default stack(cashbackRoutes, {
  [ROUTE_CARD_CASHBACK_DETAIL]: CashbackDetails,
  [ROUTE_CARD_CASHBACK_SUCCESS]: CashbackSuccess,
  [ROUTE_CARD_CASHBACK_FAIL]: CashbackFail,
  [ROUTE_CARD_CASHBACK_FAQ]: CashbackFAQ,
})
