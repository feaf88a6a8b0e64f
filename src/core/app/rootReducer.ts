import { combineReducers, type UnknownAction } from 'redux'
import { analyticsReducer } from '@/core/analytics/analyticsReducer'
import { deviceReducer } from '@/core/device/deviceReducer'
import { Notification } from '@/core/device/pushRegistration'
import { countriesReducer } from '@/core/lists/countries'
import { searchListReducer } from '@/core/lists/searchList'
import { appReducer } from '@/core/state/appReducer'
import { commonStateReducer } from '@/core/state/commonState'
import { errorReducer } from '@/core/state/errorReducer'
import { REQUEST_RESET } from '@/core/state/globalActions'
import { paymentSourceViewReducer } from '@/core/state/paymentSource'
import { loginSetupReducer, userReducer } from '@/features/access/loginSetup/state'
import { otpReducer } from '@/features/access/otp/state'
import { authReducer } from '@/features/access/state'
import { termsAndConditionsReducer } from '@/features/access/terms/termsAndConditions'
import { creditCardsReducer } from '@/features/cards/state'
import { charitiesReducer } from '@/features/charities/state'
import { dashboardReducer } from '@/features/dashboard/state'
import { digitalAuthorizationReducer } from '@/features/digitalAuthorization/state'
import { offersDashboardReducer } from '@/features/oza/offersDashboard/state'
import { productsReducer } from '@/features/products/state'

/** Every slice by the key that selectors read it with, a line each. */
const slices = combineReducers({
  app: appReducer,
  charities: charitiesReducer,
  dashboard: dashboardReducer,
  products: productsReducer,
  loginsetup: loginSetupReducer,
  user: userReducer,
  otp: otpReducer,
  termsAndConditions: termsAndConditionsReducer,
  auth: authReducer,
  errorReducer,
  uiview: paymentSourceViewReducer,
  creditCards: creditCardsReducer,
  commonState: commonStateReducer,
  device: deviceReducer,
  notification: Notification,
  countries: countriesReducer,
  searchList: searchListReducer,
  analytics: analyticsReducer,
  offersDashboard: offersDashboardReducer,
  digitalAuthorization: digitalAuthorizationReducer,
})

export type RootState = ReturnType<typeof slices>

/** Ends a session: on a reset every slice but `app` and `device` starts anew. */
export function rootReducer(state: RootState | undefined, action: UnknownAction): RootState {
  if (action.type !== REQUEST_RESET || !state) return slices(state, action)
  const { app, device } = state as RootState & { device?: unknown }
  return slices({ app, ...(device ? { device } : {}) } as RootState, action)
}
