import { combineReducers } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'

/** What the customer may borrow on the credit cards, with the bank's words for each offer. */
export type DealAmount = {
  showEasyCashOnDashboard?: boolean
  showBalanceTransferOnDashboard?: boolean
  showBalanceBeppOnDashboard?: boolean
  ecOfferText?: string
  btOfferText?: string
  beppOfferText?: string
}

type Query = { availableCredit: number; handleInlineError?: boolean }

export const dealAmount = defineRead<Query, DealAmount>(
  'GET_CREDIT_CARD_DEAL_AMOUNT',
  (query) => post(Endpoints.CARD_MAINTAINENCE_BOOK_DEAL_TENURES_ENDPOINT, query),
  { whole: true },
)
export const getCreditCardDealAmountRequest = (payload: Query) => ({
  ...dealAmount.request(payload),
  handleInlineError: payload.handleInlineError,
})
export const {
  success: getCreditCardDealAmountSuccess,
  failure: getCreditCardDealAmountFailure,
  clear: getCreditCardDealAmountClear,
} = dealAmount

export const bookDealsReducer = combineReducers({ bookADealAmount: dealAmount.reducer })
