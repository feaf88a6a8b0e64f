import {
  NAVIGATOR_CARD_LIMIT_MANAGEMENT,
  ROUTE_CARD_LIMIT_DECREASE,
  ROUTE_CARD_LIMIT_DECREASE_FAIL,
  ROUTE_CARD_LIMIT_DECREASE_REVIEW,
  ROUTE_CARD_LIMIT_DECREASE_SUCCESS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AnyCard } from '../shared/card'
import type { DecreaseLimitParams } from './state'

export const cardLimitDecreaseRoutes = journey('signedIn', () => import('./CardLimitDecreaseStack'), {
  [NAVIGATOR_CARD_LIMIT_MANAGEMENT]: ROUTE_CARD_LIMIT_DECREASE,
  [ROUTE_CARD_LIMIT_DECREASE]: screen<{ hideCardSelection?: boolean; card?: AnyCard }>({ entry: true }),
  [ROUTE_CARD_LIMIT_DECREASE_REVIEW]: screen<{ decreaseLimitParams: DecreaseLimitParams }>(),
  [ROUTE_CARD_LIMIT_DECREASE_SUCCESS]: screen<{ decreaseLimitParams: DecreaseLimitParams }>(),
  [ROUTE_CARD_LIMIT_DECREASE_FAIL]: screen(),
})
