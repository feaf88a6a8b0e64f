import { combineReducers } from 'redux'
import { ipoSubscriptionReducer } from './ipo/state'

export const wealthInvestmentsReducer = combineReducers({
  ipoSubscription: ipoSubscriptionReducer,
})
