import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'

/** A way to repay a purchase month by month. */
export type InstalmentPlan = {
  /** months */
  maxInstallmentsNumber: number
  /** per cent a month, of the whole purchase */
  interestRate: number
  /** Percentages of the total, "0" for none. `feeRate` takes precedence. */
  feeFlatAmount: string
  feeRate: string
}

/** The purchase to repay in instalments. */
type EppEnquiry = { cardNumber: string; transactionId: string; amount: number }
export type EppEnquiryAnswer = { status?: string; data?: { installmentPlans?: InstalmentPlan[] | null } | null }
export type EppBooking = EppEnquiry & { installments: number; interestRate: number }
type EppBookingAnswer = { status?: string }

export const eppEnquiry = defineRead<EppEnquiry, EppEnquiryAnswer>(
  'EPP_ENQUIRY',
  (purchase) => post(Endpoints.CARD_MAINTAINENCE_EPP_ENQUIRY_ENDPOINT, purchase),
  { whole: true },
)
export const eppBooking = defineOrder<EppBooking, EppBookingAnswer>(
  'EPP_BOOKING',
  (plan) => post(Endpoints.CARD_MAINTAINENCE_EPP_BOOKING_ENDPOINT, plan),
  { whole: true, movesMoney: true },
)

export const easyPaymentPlan = combineReducers({ enquiry: eppEnquiry.reducer, booking: eppBooking.reducer })
