import { combineReducers } from '@/core/state/combineReducers'
import { moneyTransfer } from './slice'
import { billpayment } from '@/features/beneficiaries/billPayment/state'
import { moneyTransferBene } from '@/features/beneficiaries/state'

/** Whom the customer pays, and how: a branch for each of the features that do so. */
export const beneficiariesReducer = combineReducers({
  billpayment,
  moneyTransfer,
  moneyTransferBene,
})
