import { combineReducers } from '@/core/state/combineReducers'
import { fetchCurrencyRate, interactions } from './flow/state'
import { fetchLimitsInfo, velmora } from './older/state'
import { m2m } from './mobile/state'

/** The transfers tab's branch of the slice `beneficiaries`. */
export const moneyTransfer = combineReducers({
  currencyConverter: fetchCurrencyRate.reducer,
  limits: fetchLimitsInfo.reducer,
  velmora,
  m2m,
  interactions,
})
