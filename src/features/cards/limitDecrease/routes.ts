import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { AnyCard } from '../shared/card'
import type { DecreaseLimitParams } from './state'

export const cardLimitDecreaseRoutes = journey('signedIn', () => import('./CardLimitDecreaseStack'), {
  [names.NAVIGATOR_CARD_LIMIT_MANAGEMENT]: names.ROUTE_CARD_LIMIT_DECREASE,
  [names.ROUTE_CARD_LIMIT_DECREASE]: screen<{ hideCardSelection?: boolean; card?: AnyCard }>({
    entry: true,
    needs: [ActionKeys.CARDS_VIEW, ActionKeys.CARDSERVICES_LIMIT_DECREASE_VIEW],
  }),
  [names.ROUTE_CARD_LIMIT_DECREASE_REVIEW]: screen<{ decreaseLimitParams: DecreaseLimitParams }>(),
  [names.ROUTE_CARD_LIMIT_DECREASE_SUCCESS]: screen<{ decreaseLimitParams: DecreaseLimitParams }>(),
  [names.ROUTE_CARD_LIMIT_DECREASE_FAIL]: screen(),
})
