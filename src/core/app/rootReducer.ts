import { combineReducers } from 'redux'
import { countriesReducer } from '@/core/lists/countries'
import { searchListReducer } from '@/core/lists/searchList'
import { paymentSourceViewReducer } from '@/core/state/paymentSource'
import { beneficiariesReducer } from '@/features/beneficiaries/slice'
import { creditCardsReducer } from '@/features/cards/state'
import { casaReducer } from '@/features/casa/state'
import { charitiesReducer } from '@/features/charities/state'
import { dashboardReducer } from '@/features/dashboard/state'
import { digitalAuthorizationReducer } from '@/features/digitalAuthorization/state'
import { offersDashboardReducer } from '@/features/oza/offersDashboard/state'
import { productsReducer } from '@/features/products/state'
import { profileReducer } from '@/features/profile/slice'
import { referralReducer } from '@/features/rewards/referral/state'
import { rewardsReducer } from '@/features/rewards/state'
import { endingSessions } from './endingSessions'
import { frameSlices } from './frameState'

/** Every feature's slice by the key that selectors read it with, a line each. They are loaded after the first screen. */
export const featureSlices = {
  beneficiaries: beneficiariesReducer,
  casa: casaReducer,
  charities: charitiesReducer,
  countries: countriesReducer,
  creditCards: creditCardsReducer,
  dashboard: dashboardReducer,
  digitalAuthorization: digitalAuthorizationReducer,
  offersDashboard: offersDashboardReducer,
  products: productsReducer,
  profile: profileReducer,
  referral: referralReducer,
  rewards: rewardsReducer,
  searchList: searchListReducer,
  uiview: paymentSourceViewReducer,
}

const slices = combineReducers({ ...frameSlices, ...featureSlices })

export type RootState = ReturnType<typeof slices>

export const rootReducer = endingSessions<RootState>(slices)
