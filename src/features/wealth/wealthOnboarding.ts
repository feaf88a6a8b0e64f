import { combineReducers } from '@/core/state/combineReducers'
import { classificationFields } from './classification/state'
import { coolingOffFields } from './coolingOff/state'
import { onboardingFields } from './onboarding/state'

export const wealthOnboardingReducer = combineReducers({
  ...onboardingFields,
  ...coolingOffFields,
  ...classificationFields,
})
