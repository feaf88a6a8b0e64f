import { combineReducers } from 'redux'
import { bookDealsReducer } from './deals/state'

/** The services of the customer's cards, a key each. */
export const creditCardsReducer = combineReducers({
  maintenance: combineReducers({
    bookDeals: bookDealsReducer,
  }),
})
