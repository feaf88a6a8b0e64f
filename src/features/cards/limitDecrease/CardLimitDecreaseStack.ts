import {
  ROUTE_CARD_LIMIT_DECREASE,
  ROUTE_CARD_LIMIT_DECREASE_FAIL,
  ROUTE_CARD_LIMIT_DECREASE_REVIEW,
  ROUTE_CARD_LIMIT_DECREASE_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardLimitDecreaseRoutes } from './routes'
import { CardLimitManagement, LimitDecreaseFail, LimitDecreaseReview, LimitDecreaseSuccess } from './screens'

export default stack(cardLimitDecreaseRoutes, {
  [ROUTE_CARD_LIMIT_DECREASE]: CardLimitManagement,
  [ROUTE_CARD_LIMIT_DECREASE_REVIEW]: LimitDecreaseReview,
  [ROUTE_CARD_LIMIT_DECREASE_SUCCESS]: LimitDecreaseSuccess,
  [ROUTE_CARD_LIMIT_DECREASE_FAIL]: LimitDecreaseFail,
})
