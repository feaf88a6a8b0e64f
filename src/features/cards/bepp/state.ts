import { combineReducers } from 'redux'
import { requestFamily } from '@/core/state/requestState'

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

type BeppEnquiryAnswer = { maximumEligibleAmount?: number; deals?: DealOption[] | null; beppMinEmi?: number }

/** `cardNumber` is the card's encrypted number. */
export const beppEnquiry = requestFamily<{ cardNumber: string }, BeppEnquiryAnswer>('BEPP_ENQUIRY')
export const beppBooking = requestFamily<{ cardNumber: string }, object>('BEPP_BOOK')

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
