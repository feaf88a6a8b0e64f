import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import { ActionKeys } from '@/core/session/actionKeys'
import type { PlanChoice } from '../plans/components/PlanPieces'
import type { BookADealParams, Destination } from './booking'
import type { ExistingDeal } from './state'

export const cardDealRoutes = journey('signedIn', () => import('./CardDealsStack'), {
  [names.ROUTE_CARD_YOUR_DEALS]: screen<{ hideCardSelection?: boolean; cardNumber?: string }>({
    entry: true,
    needs: [ActionKeys.CARDS_VIEW, ActionKeys.CARDS_DEALS_VIEW],
    hub: true,
  }),
  [names.ROUTE_CARD_EXISTING_DEAL_DETAIL]: screen<{ dealData: ExistingDeal }>(),
  [names.ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS]: screen<{ bt?: boolean; cardNumber?: string }>({
    entry: true,
    needs: [ActionKeys.CARDS_VIEW, ActionKeys.CARDS_DEALS_VIEW],
  }),
  [names.ROUTE_CARD_INSTANT_REPAYMENT_SELECTION]: screen<PlanChoice & { dealAmount: string }>(),
  [names.ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION]: screen<{ onAccountSelect: (destination: Destination) => void }>(),
  [names.ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO]: screen<{
    onAccountSelect: (destination: Destination) => void
  }>(),
  [names.ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT]: screen<{ onAccountSelect: (destination: Destination) => void }>(),
  [names.ROUTE_CARD_CASH_WTHDRAWAL_STEPS]: screen<{ bookADealParams: BookADealParams }>(),
  [names.ROUTE_CARD_BOOK_A_DEAL_REVIEW]: screen<{ bookADealParams: BookADealParams }>(),
  [names.ROUTE_CARD_BOOK_A_DEAL_SUCCESS]: screen<{
    bookADealParams: BookADealParams
    extraData: { referenceNo?: string }
  }>(),
})
