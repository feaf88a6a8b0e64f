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

/** Whom the customer pays, and how: a branch for each of the features that do so. */
export const beneficiariesReducer = combineReducers({
  billpayment,
  moneyTransfer,
  moneyTransferBene,
})
