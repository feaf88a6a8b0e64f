import { Endpoints } from '@/core/network/endpoints'
import { inOwnLanguage } from '@/core/network/inOwnLanguage'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import type { BankRecord } from '@/features/beneficiaries/shared/vocabulary'
import type { CardSummary } from '@/features/products/holdings/types'
import type { DealOption } from '@/features/products/instalments/dealAmounts'
import { transferReads } from '@/features/products/shared/transferReads'
import { type BookADealParams, prepareDataForFinalAPI } from './booking'

/** The amount that the customer can borrow on their credit cards, with the bank's texts for each offer. */
export type DealAmountResponse = {
  deals?: DealOption[]
  maximumEligibleAmount?: number
  showEasyCashOnDashboard?: boolean
  showBalanceTransferOnDashboard?: boolean
  showBalanceBeppOnDashboard?: boolean
  ecOfferText?: string
  btOfferText?: string
  beppOfferText?: string
}

/** `amountRepaid` is the monthly instalment, and `repymtTotal` what has been repaid. */
export type ExistingDeal = Partial<
  Record<'purchaseAmt' | 'amountRepaid' | 'repymtTotal' | 'outstandingAmt' | 'dealTerm', number> &
    Record<'cardNo' | 'dealFinalType' | 'dealEffectiveDate' | 'dealExpiryDate', string>
>

/** The available credit on all cards, as it is sent to the bank. Undefined if unknown. */
export const creditLeft = ({ combinedAvailableLimit }: Partial<CardSummary> = {}) =>
  combinedAvailableLimit === undefined ? undefined : Math.max(0, Number(combinedAvailableLimit))

type Query = { availableCredit?: number; cardNumber?: string; handleInlineError?: boolean }

export const dealAmount = defineRead<Query, DealAmountResponse>(
  'GET_CREDIT_CARD_DEAL_AMOUNT',
  (query) => inOwnLanguage(post(Endpoints.CARD_MAINTAINENCE_BOOK_DEAL_TENURES_ENDPOINT, query)),
  { whole: true, needsData: false, showsMoney: true },
)
export const getCreditCardDealAmountRequest = (payload: Query) => ({
  ...dealAmount.request(payload),
  handleInlineError: payload.handleInlineError,
})
export const { clear: getCreditCardDealAmountClear } = dealAmount

export const getBankDetailWithIban = defineRead<string, BankRecord[]>('GET_BANK_DETAIL_WITH_IBAN', (value) =>
  post(Endpoints.GET_BANK_DETAILS_ENDPOINT, { type: 'iban', value, countryCode: 'AE' }),
)

export const getExistingDeals = defineRead<{ cardAccountNumber: string }, { deals?: ExistingDeal[] }>(
  'GET_EXISTING_DEALS',
  (card) => get(fillPath(Endpoints.GET_EXISTING_DEALS_ENDPOINT, card)),
  { needsData: true },
)

export const postBookDeal = defineOrder<{ deal: BookADealParams; benName: string }, { referenceNo?: string }>(
  'POST_CREDIT_CARD_BOOK_DEAL',
  async ({ deal, benName }) =>
    post(Endpoints.CARD_MAINTAINENCE_BOOK_DEAL_ENDPOINT, await prepareDataForFinalAPI(deal, benName)),
  { refreshes: [...transferReads, getExistingDeals] },
)

export const bookDealsReducer = combineReducers({
  bookADealAmount: dealAmount.reducer,
  postBookDeal: postBookDeal.reducer,
  getBankDetailWithIban: getBankDetailWithIban.reducer,
  getExistingDeals: getExistingDeals.reducer,
})
