import { combineReducers } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

/** A plan that part of a card's balance can be repaid by. */
export type DealOption = {
  /** months */
  tenure: number
  /** per cent a month */
  interestRate: number
  /** "F" for an amount, "P" for per cents of the total */
  processingFeeType?: string
  processingFee?: number
  dealType?: string
}

export type BeppEnquiryAnswer = { maximumEligibleAmount?: number; deals?: DealOption[] | null; beppMinEmi?: number }

/** `cardNumber` is the card's encrypted number. */
export const beppEnquiry = defineRead<{ cardNumber: string }, BeppEnquiryAnswer>(
  'BEPP_ENQUIRY',
  (card) => post(Endpoints.GET_CARD_BEPP_ENQUIRY_ENDPOINT, card),
  { whole: true },
)
export const beppBooking = defineOrder<{ cardNumber: string }, object>(
  'BEPP_BOOK',
  (card) => post(Endpoints.CARD_BEPP_BOOK_ENDPOINT, card),
  { whole: true },
)

export const BEPPActions = {
  beppEnquiryRequest: beppEnquiry.request,
  beppEnquirySuccess: beppEnquiry.success,
  beppEnquiryFail: beppEnquiry.failure,
  beppEnquiryClear: beppEnquiry.clear,
  beppBookingRequest: beppBooking.request,
  beppBookingSuccess: beppBooking.success,
  beppBookingFail: beppBooking.failure,
  beppBookingClear: beppBooking.clear,
}

export const beppReducer = combineReducers({ beppBooking: beppBooking.reducer, beppEnquiry: beppEnquiry.reducer })
