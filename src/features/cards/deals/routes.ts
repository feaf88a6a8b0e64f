import {
  ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION,
  ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT,
  ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO,
  ROUTE_CARD_BOOK_A_DEAL_REVIEW,
  ROUTE_CARD_BOOK_A_DEAL_SUCCESS,
  ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS,
  ROUTE_CARD_CASH_WTHDRAWAL_STEPS,
  ROUTE_CARD_EXISTING_DEAL_DETAIL,
  ROUTE_CARD_INSTANT_REPAYMENT_SELECTION,
  ROUTE_CARD_YOUR_DEALS,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { PlanChoice } from '../plans/PlanPieces'
import type { BookADealParams, Destination } from './booking'
import type { ExistingDeal } from './state'

export const cardDealRoutes = journey('signedIn', () => import('./CardDealsStack'), {
  [ROUTE_CARD_YOUR_DEALS]: screen<{ hideCardSelection?: boolean }>({ entry: true, hub: true }),
  [ROUTE_CARD_EXISTING_DEAL_DETAIL]: screen<{ dealData: ExistingDeal }>(),
  [ROUTE_CARD_BOOK_A_DEAL_TRANSACTION_DETAILS]: screen<{ bt?: boolean; cardNumber?: string }>({ entry: true }),
  [ROUTE_CARD_INSTANT_REPAYMENT_SELECTION]: screen<PlanChoice & { dealAmount: string }>(),
  [ROUTE_CARD_BOOK_A_DEAL_ACCOUNT_SELECTION]: screen<{ onAccountSelect: (destination: Destination) => void }>(),
  [ROUTE_CARD_BOOK_A_DEAL_OTHER_CREDIT_CARD_INFO]: screen<{ onAccountSelect: (destination: Destination) => void }>(),
  [ROUTE_CARD_BOOK_A_DEAL_OTHER_BANK_ACCOUNT]: screen<{ onAccountSelect: (destination: Destination) => void }>(),
  [ROUTE_CARD_CASH_WTHDRAWAL_STEPS]: screen<{ bookADealParams: BookADealParams }>(),
  [ROUTE_CARD_BOOK_A_DEAL_REVIEW]: screen<{ bookADealParams: BookADealParams }>(),
  [ROUTE_CARD_BOOK_A_DEAL_SUCCESS]: screen<{ bookADealParams: BookADealParams; extraData: { referenceNo?: string } }>(),
})
