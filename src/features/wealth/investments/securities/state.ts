import { Endpoints } from '@/core/network/endpoints'
import { get } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead } from '@/core/state/defineRequest'
import { bondSections, type HoldingSection, localTradingSections } from './holdings'

/** Bonds, equities, funds and structured products. */
export const investmentBonds = defineRead<void, HoldingSection[]>(
  'INVESTMENT_BONDS',
  () => get(Endpoints.INVESTMENT_BOND_ENDPOINT),
  { response: bondSections },
)

export const localTrading = defineRead<void, HoldingSection[]>(
  'LOCAL_TRADING',
  () => get(Endpoints.INVESTMENT_LOCAL_TRADING_ENDPOINT),
  { response: localTradingSections },
)

export const velmoraSecuritiesReducer = combineReducers({
  bonds: investmentBonds.reducer,
  localTrading: localTrading.reducer,
})
