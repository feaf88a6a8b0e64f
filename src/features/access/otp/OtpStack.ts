import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { otpRoutes } from './routes'
import NotYourNumberScreen from './screens/NotYourNumberScreen'
import PostLoginOTPScreen from './screens/PostLoginOTPScreen'
import PreLoginOTPScreen from './screens/PreLoginOTPScreen'

export default stack(otpRoutes, {
  [names.ROUTE_PRELOGIN_OTP]: PreLoginOTPScreen,
  [names.ROUTE_POSTLOGIN_OTP]: PostLoginOTPScreen,
  [names.CHANGE_NUMBER_OTP]: NotYourNumberScreen,
})
