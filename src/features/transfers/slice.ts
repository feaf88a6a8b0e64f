import { combineReducers } from 'redux'
import { currencyConverter, interactions } from './flow/state'
import { limits, velmora } from './legacy/state'
import { m2m } from './mobile/state'

/** The transfers tab's branch of the slice `beneficiaries`. */
export const moneyTransfer = combineReducers({
  currencyConverter: currencyConverter.reducer,
  limits: limits.reducer,
  velmora,
  m2m,
  interactions,
})
