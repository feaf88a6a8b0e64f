import {
  NAVIGATOR_CARD_PIN_RESET,
  ROUTE_CARD_PIN_RESET,
  ROUTE_CARD_PIN_RESET_FAIL,
  ROUTE_CARD_PIN_RESET_SUCCESS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CardRef } from '../shared/card'

export const cardPinResetRoutes = journey('signedIn', () => import('./CardPinResetStack'), {
  [NAVIGATOR_CARD_PIN_RESET]: ROUTE_CARD_PIN_RESET,
  [ROUTE_CARD_PIN_RESET]: screen<CardRef>(),
  [ROUTE_CARD_PIN_RESET_SUCCESS]: screen(),
  [ROUTE_CARD_PIN_RESET_FAIL]: screen(),
})
