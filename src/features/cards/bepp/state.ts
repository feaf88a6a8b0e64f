import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import type { DealOption } from '@/features/products/instalments/dealAmounts'
import { type AnyCard, cardReads, isActivePrimary } from '../shared/card'

export type BeppEnquiryAnswer = { maximumEligibleAmount?: number; deals?: DealOption[] | null; beppMinEmi?: number }
export type BEPPParams = { beppAmount: string; repaymentItem: DealOption; creditCard: AnyCard }

/** The minimum amount that can be converted into instalments. */
export const LEAST_TO_CONVERT = 1000

export const canBeConverted = (card: AnyCard, offer?: BeppEnquiryAnswer | null) =>
  isActivePrimary(card) && (offer?.maximumEligibleAmount ?? 0) >= LEAST_TO_CONVERT && Boolean(offer?.deals?.length)

/** `cardNumber` is the card's encrypted number. */
export const beppEnquiry = defineRead<{ cardNumber: string }, BeppEnquiryAnswer>(
  'BEPP_ENQUIRY',
  (card) => post(Endpoints.GET_CARD_BEPP_ENQUIRY_ENDPOINT, card),
  { whole: true, needsData: false, showsMoney: true },
)
export const beppBooking = defineOrder<BEPPParams, { referenceNo?: string }>(
  'BEPP_BOOK',
  ({ creditCard, beppAmount, repaymentItem }) =>
    post(Endpoints.CARD_BEPP_BOOK_ENDPOINT, {
      cardNumber: creditCard.encryptedCardNumber,
      amount: Number(beppAmount),
      ...repaymentItem,
    }),
  { refreshes: cardReads },
)

export const BEPPActions = { beppEnquirySuccess: beppEnquiry.success, beppEnquiryClear: beppEnquiry.clear }

export const beppReducer = combineReducers({ beppBooking: beppBooking.reducer, beppEnquiry: beppEnquiry.reducer })
