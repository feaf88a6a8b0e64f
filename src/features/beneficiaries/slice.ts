import { combineReducers } from 'redux'
import { moneyTransfer } from '@/features/transfers/slice'
import { billpayment } from './billPayment/state'
import { moneyTransferBene } from './state'

/** Whom the customer pays, and how: a branch for each of the features that do so. */
export const beneficiariesReducer = combineReducers({
  billpayment,
  moneyTransfer,
  moneyTransferBene,
})
