import { combineReducers } from 'redux'
import { requestFamily } from './requestState'

/** What a bill or card payment may be paid from. */
type PaymentSources = {
  source?: {
    accounts?: Record<string, unknown>[]
    cards?: Record<string, unknown>[]
    suggestedAccount?: Record<string, unknown>
    suggestedCard?: Record<string, unknown>
  }
}
type PaymentSourceQuery = {
  minAmountToBeAvailable: number
  suggestAccountOrCard: boolean
  ccPayments?: boolean
}

export const paymentSource = requestFamily<PaymentSourceQuery, PaymentSources>('UIV_SELECT_SOURCE')
export const {
  request: selectSourceRequest,
  success: selectSourceSuccess,
  failure: selectSourceFailure,
  clear: selectSourceClear,
} = paymentSource

export const paymentSourceViewReducer = combineReducers({
  payment: combineReducers({ payFrom: paymentSource.reducer }),
})
