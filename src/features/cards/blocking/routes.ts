import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CardRef } from '../shared/card'

export const cardBlockingRoutes = journey('signedIn', () => import('./CardBlockingStack'), {
  [names.ROUTE_CARD_BLOCKING]: screen<CardRef>(),
  [names.ROUTE_CARD_BLOCKING_SUCCESS]: screen(),
  [names.ROUTE_CARD_BLOCKING_FAIL]: screen(),
})
