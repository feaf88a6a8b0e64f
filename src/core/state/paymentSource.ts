import type { Source } from '@/core/journey/sources'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get } from '@/core/network/requests'
import { combineReducers } from './combineReducers'
import { defineRead } from './defineRequest'

/** An account, or a card with its number at the bank. */
export type PaymentSource = Source & { encryptedCardNumber?: string }

/** What a bill or card payment may be paid from. */
export type PaymentSources = {
  source?: {
    accounts?: PaymentSource[]
    cards?: PaymentSource[]
    suggestedAccount?: PaymentSource
    suggestedCard?: PaymentSource
  }
}
export type PaymentSourceQuery = {
  minAmountToBeAvailable: number | string
  suggestAccountOrCard: boolean
  ccPayments?: boolean
}

export const fetchSource = ({ ccPayments, minAmountToBeAvailable }: PaymentSourceQuery) =>
  get(
    ccPayments
      ? Endpoints.CC_PAYMENT_SOURCE_ACCOUNTS_ENDPOINT
      : fillPath(Endpoints.BILL_PAYMENT_SOURCE_ACCOUNTS_ENDPOINT, { minAmount: minAmountToBeAvailable }),
  )

export const paymentSource = defineRead<PaymentSourceQuery, PaymentSources>('UIV_SELECT_SOURCE', fetchSource, {
  showsMoney: true,
})

export const paymentSourceViewReducer = combineReducers({
  payment: combineReducers({ payFrom: paymentSource.reducer }),
})
