import { combineReducers } from 'redux'
import { requestFamily } from '@/core/state/requestState'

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

export const dealAmount = requestFamily<Query, DealAmount>('GET_CREDIT_CARD_DEAL_AMOUNT')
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
