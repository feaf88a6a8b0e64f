import {
  NAVIGATOR_CARD_CANCELLATION,
  NAVIGATOR_PAYPROTECT_CANCELLATION,
  ROUTE_CARD_CANCELLATION_ENTRYPOINT,
  ROUTE_CARD_CANCELLATION_FAIL,
  ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE,
  ROUTE_CARD_CANCELLATION_REASONS,
  ROUTE_CARD_CANCELLATION_SUCCESS,
  ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT,
  ROUTE_PAYPROTECT_CANCELLATION_FAIL,
  ROUTE_PAYPROTECT_CANCELLATION_SUCCESS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Reason } from '../blocking/state'
import type { AnyCard } from '../shared/card'

export const cardCancellationRoutes = journey('signedIn', () => import('./CardCancellationStack'), {
  [NAVIGATOR_CARD_CANCELLATION]: ROUTE_CARD_CANCELLATION_ENTRYPOINT,
  [ROUTE_CARD_CANCELLATION_ENTRYPOINT]: screen<{ productDetails: AnyCard }>(),
  [ROUTE_CARD_CANCELLATION_REASONS]: screen<{ encryptedCardNumber: string; reasons: Reason[] }>(),
  [ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE]: screen<{ card: AnyCard; outstandingBalance: number }>(),
  [ROUTE_CARD_CANCELLATION_FAIL]: screen(),
  [ROUTE_CARD_CANCELLATION_SUCCESS]: screen(),
})

export const payProtectCancellationRoutes = journey('signedIn', () => import('./PayProtectCancellationStack'), {
  [NAVIGATOR_PAYPROTECT_CANCELLATION]: ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT,
  [ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT]: screen(),
  [ROUTE_PAYPROTECT_CANCELLATION_FAIL]: screen<{ productName?: string }>(),
  [ROUTE_PAYPROTECT_CANCELLATION_SUCCESS]: screen(),
})
