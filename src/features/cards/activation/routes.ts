import {
  ROUTE_CARD_ACTIVATION,
  ROUTE_CARD_ACTIVATION_FAIL,
  ROUTE_CARD_ACTIVATION_LIST,
  ROUTE_CARD_ACTIVATION_SUCCESS,
  ROUTE_CARD_PIN_SET,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { AnyCard, CardRef } from '../shared/card'
import type { Expiry } from './state'

export const cardActivationRoutes = journey('signedIn', () => import('./CardActivationStack'), {
  [ROUTE_CARD_ACTIVATION_LIST]: screen({ entry: true }),
  [ROUTE_CARD_ACTIVATION]: screen<{ cardDetails?: AnyCard }>(),
  [ROUTE_CARD_PIN_SET]: screen<CardRef & Expiry>(),
  [ROUTE_CARD_ACTIVATION_SUCCESS]: screen<{ isChildCard?: boolean }>(),
  [ROUTE_CARD_ACTIVATION_FAIL]: screen<{ errorCode: string }>(),
})
