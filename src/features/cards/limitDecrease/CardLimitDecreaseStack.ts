import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { cardLimitDecreaseRoutes } from './routes'
import CardLimitManagement from './screens/CardLimitManagement'
import LimitDecreaseFail from './screens/LimitDecreaseFail'
import LimitDecreaseReview from './screens/LimitDecreaseReview'
import LimitDecreaseSuccess from './screens/LimitDecreaseSuccess'

export default stack(cardLimitDecreaseRoutes, {
  [names.ROUTE_CARD_LIMIT_DECREASE]: CardLimitManagement,
  [names.ROUTE_CARD_LIMIT_DECREASE_REVIEW]: LimitDecreaseReview,
  [names.ROUTE_CARD_LIMIT_DECREASE_SUCCESS]: LimitDecreaseSuccess,
  [names.ROUTE_CARD_LIMIT_DECREASE_FAIL]: LimitDecreaseFail,
})
