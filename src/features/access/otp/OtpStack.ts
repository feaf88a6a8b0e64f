import { CHANGE_NUMBER_OTP, ROUTE_POSTLOGIN_OTP, ROUTE_PRELOGIN_OTP } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { otpRoutes } from './routes'
import NotYourNumberScreen from './screens/NotYourNumberScreen'
import PostLoginOTPScreen from './screens/PostLoginOTPScreen'
import PreLoginOTPScreen from './screens/PreLoginOTPScreen'

export default stack(otpRoutes, {
  [ROUTE_PRELOGIN_OTP]: PreLoginOTPScreen,
  [ROUTE_POSTLOGIN_OTP]: PostLoginOTPScreen,
  [CHANGE_NUMBER_OTP]: NotYourNumberScreen,
})
