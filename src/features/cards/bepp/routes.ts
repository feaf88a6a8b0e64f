import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { PlanChoice } from '../plans/components/PlanPieces'
import type { AnyCard } from '../shared/card'
import type { BEPPParams } from './state'

export const cardBeppRoutes = journey('signedIn', () => import('./CardBeppStack'), {
  [names.NAVIGATOR_CARD_BEPP]: names.ROUTE_CARD_BEPP_TRANSACTION_DETAILS,
  [names.ROUTE_CARD_BEPP_CARD_SELECTION]: screen({
    entry: true,
    needs: [ActionKeys.CARDS_VIEW, ActionKeys.CARDS_BEPP_ENTRY_TILE],
  }),
  [names.ROUTE_CARD_BEPP_TRANSACTION_DETAILS]: screen<{ creditCard: AnyCard }>(),
  [names.ROUTE_CARD_BEPP_NOT_ELIGIBLE]: screen(),
  [names.ROUTE_CARD_BEPP_REPAYMENT_SELECTION]: screen<PlanChoice & { beppAmount: string }>(),
  [names.ROUTE_CARD_BEPP_REVIEW]: screen<{ beppParams: BEPPParams }>(),
  [names.ROUTE_CARD_BEPP_TNC]: screen(),
  [names.ROUTE_CARD_BEPP_BOOKING_SUCCESS]: screen<{ beppParams: BEPPParams; referenceNo?: string }>(),
  [names.ROUTE_CARD_BEPP_BOOK_FAIL]: screen(),
})
