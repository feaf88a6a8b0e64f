import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { Reason } from '../blocking/state'
import type { AnyCard } from '../shared/card'

export const cardCancellationRoutes = journey('signedIn', () => import('./CardCancellationStack'), {
  [names.NAVIGATOR_CARD_CANCELLATION]: names.ROUTE_CARD_CANCELLATION_ENTRYPOINT,
  [names.ROUTE_CARD_CANCELLATION_ENTRYPOINT]: screen<{ productDetails: AnyCard }>(),
  [names.ROUTE_CARD_CANCELLATION_REASONS]: screen<{ encryptedCardNumber: string; reasons: Reason[] }>(),
  [names.ROUTE_CARD_CANCELLATION_OUTSTANDING_BALANCE]: screen<{ card: AnyCard; outstandingBalance: number }>(),
  [names.ROUTE_CARD_CANCELLATION_FAIL]: screen(),
  [names.ROUTE_CARD_CANCELLATION_SUCCESS]: screen(),
})

export const payProtectCancellationRoutes = journey('signedIn', () => import('./PayProtectCancellationStack'), {
  [names.NAVIGATOR_PAYPROTECT_CANCELLATION]: names.ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT,
  [names.ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT]: screen<{ encryptedCardNumber: string }>(),
  [names.ROUTE_PAYPROTECT_CANCELLATION_FAIL]: screen<{ productName?: string }>(),
  [names.ROUTE_PAYPROTECT_CANCELLATION_SUCCESS]: screen(),
})
