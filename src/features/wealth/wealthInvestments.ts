import { combineReducers } from '@/core/state/combineReducers'
import { ipoSubscriptionReducer } from './ipo/state'
import { localEquitiesReducer } from './localEquities/state'

export const wealthInvestmentsReducer = combineReducers({
  ipoSubscription: ipoSubscriptionReducer,
  localEquities: localEquitiesReducer,
})
