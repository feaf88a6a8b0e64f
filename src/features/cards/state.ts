import { combineReducers } from '@/core/state/combineReducers'
import { cardActivation } from './activation/state'
import { cardAutopayRegister } from './autopay/state'
import { cardBlocking } from './blocking/state'
import { cardCancellation, payProtectCancellation } from './cancellation/state'
import { cashbackRedemption } from './cashback/state'
import { cardControl, cardTemporaryLock } from './control/state'
import { cardLimitManagement } from './limitDecrease/state'
import { cardsOnboardingReducer } from './onboarding/state'
import { ccPayment } from './payments/state'
import { suppCardsOnboardingReducer } from './supplementary/state'
import { beppReducer } from './bepp/state'
import { bookDealsReducer } from './deals/state'
import { easyPaymentPlan } from '@/features/products/instalments/state'

const cardMaintenanceReducer = combineReducers({
  bookDeals: bookDealsReducer,
  cardBlocking,
  cardTemporaryLock,
  cardAutopayRegister,
  cashbackRedemption,
  epp: easyPaymentPlan,
  cardControl,
  cardActivation,
  bepp: beppReducer,
  cardCancellation,
  payProtectCancellation,
})

export const creditCardsReducer = combineReducers({
  maintenance: cardMaintenanceReducer,
  payments: ccPayment,
  cardLimitManagement,
  cardsOnboarding: cardsOnboardingReducer,
  suppCardsOnboarding: suppCardsOnboardingReducer,
})
