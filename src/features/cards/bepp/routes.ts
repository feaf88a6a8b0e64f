import {
  NAVIGATOR_CARD_BEPP,
  ROUTE_CARD_BEPP_BOOK_FAIL,
  ROUTE_CARD_BEPP_BOOKING_SUCCESS,
  ROUTE_CARD_BEPP_CARD_SELECTION,
  ROUTE_CARD_BEPP_NOT_ELIGIBLE,
  ROUTE_CARD_BEPP_REPAYMENT_SELECTION,
  ROUTE_CARD_BEPP_REVIEW,
  ROUTE_CARD_BEPP_TNC,
  ROUTE_CARD_BEPP_TRANSACTION_DETAILS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { PlanChoice } from '../plans/PlanPieces'
import type { AnyCard } from '../shared/card'
import type { BEPPParams } from './state'

export const cardBeppRoutes = journey('signedIn', () => import('./CardBeppStack'), {
  [NAVIGATOR_CARD_BEPP]: ROUTE_CARD_BEPP_TRANSACTION_DETAILS,
  [ROUTE_CARD_BEPP_CARD_SELECTION]: screen({ entry: true }),
  [ROUTE_CARD_BEPP_TRANSACTION_DETAILS]: screen<{ creditCard?: AnyCard }>(),
  [ROUTE_CARD_BEPP_NOT_ELIGIBLE]: screen(),
  [ROUTE_CARD_BEPP_REPAYMENT_SELECTION]: screen<PlanChoice & { beppAmount: string }>(),
  [ROUTE_CARD_BEPP_REVIEW]: screen<{ beppParams: BEPPParams }>(),
  [ROUTE_CARD_BEPP_TNC]: screen(),
  [ROUTE_CARD_BEPP_BOOKING_SUCCESS]: screen<{ beppParams: BEPPParams; referenceNo?: string }>(),
  [ROUTE_CARD_BEPP_BOOK_FAIL]: screen(),
})
