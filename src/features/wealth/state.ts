import { combineReducers } from '@/core/state/combineReducers'
import { classificationFields } from './classification/state'
import { coolingOffFields } from './coolingOff/state'
import { ipoSubscriptionReducer } from './ipo/state'
import { localEquitiesReducer } from './localEquities/state'
import { onboardingFields } from './onboarding/state'

export const wealthInvestmentsReducer = combineReducers({
  ipoSubscription: ipoSubscriptionReducer,
  localEquities: localEquitiesReducer,
})

export const wealthOnboardingReducer = combineReducers({
  ...onboardingFields,
  ...coolingOffFields,
  ...classificationFields,
})
