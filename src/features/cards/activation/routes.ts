import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { AnyCard, CardRef } from '../shared/card'
import type { Expiry } from './state'

export const cardActivationRoutes = journey('signedIn', () => import('./CardActivationStack'), {
  [names.ROUTE_CARD_ACTIVATION_LIST]: screen({ entry: true, needs: ActionKeys.CARDS_ACTIVATION_VIEW }),
  [names.ROUTE_CARD_ACTIVATION]: screen<{ cardDetails: AnyCard }>(),
  [names.ROUTE_CARD_PIN_SET]: screen<CardRef & Expiry>(),
  [names.ROUTE_CARD_ACTIVATION_SUCCESS]: screen<{ isChildCard?: boolean }>(),
  [names.ROUTE_CARD_ACTIVATION_FAIL]: screen<{ errorCode: string; isActive?: boolean }>(),
})
