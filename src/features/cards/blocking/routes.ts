import {
  ROUTE_CARD_BLOCKING,
  ROUTE_CARD_BLOCKING_FAIL,
  ROUTE_CARD_BLOCKING_SUCCESS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { CardRef } from '../shared/card'

export const cardBlockingRoutes = journey('signedIn', () => import('./CardBlockingStack'), {
  [ROUTE_CARD_BLOCKING]: screen<CardRef>(),
  [ROUTE_CARD_BLOCKING_SUCCESS]: screen(),
  [ROUTE_CARD_BLOCKING_FAIL]: screen(),
})
