import { combineReducers } from '@/core/state/combineReducers'
import { fetchCurrencyRate, interactions } from './flow/state'
import { fetchLimitsInfo, velmora } from './older/state'
import { enrolmentOffer } from './sendMoney/transfer/requests'
import { m2m } from './mobile/state'
import { billpayment } from '@/features/bills/state'
import { moneyTransferBene } from '@/features/beneficiaries/state'

/** The transfers tab's branch of the slice `beneficiaries`. */
const moneyTransfer = combineReducers({
  currencyConverter: fetchCurrencyRate.reducer,
  limits: fetchLimitsInfo.reducer,
  velmora,
  m2m,
  interactions,
  enrolmentOffer,
})

/** The payees and the ways to pay them, with a branch for each feature. */
export const beneficiariesReducer = combineReducers({
  billpayment,
  moneyTransfer,
  moneyTransferBene,
})
