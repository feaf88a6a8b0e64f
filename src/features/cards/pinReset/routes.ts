import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CardRef } from '../shared/card'

export const cardPinResetRoutes = journey('signedIn', () => import('./CardPinResetStack'), {
  [names.NAVIGATOR_CARD_PIN_RESET]: names.ROUTE_CARD_PIN_RESET,
  [names.ROUTE_CARD_PIN_RESET]: screen<CardRef>(),
  [names.ROUTE_CARD_PIN_RESET_SUCCESS]: screen(),
  [names.ROUTE_CARD_PIN_RESET_FAIL]: screen(),
})
