import { combineReducers } from 'redux'
import { beppReducer } from './bepp/state'
import { bookDealsReducer } from './deals/state'
import { easyPaymentPlanReducer } from './epp/state'

/** The services of the customer's cards, a key each. */
export const creditCardsReducer = combineReducers({
  maintenance: combineReducers({
    bookDeals: bookDealsReducer,
    epp: easyPaymentPlanReducer,
    bepp: beppReducer,
  }),
})
