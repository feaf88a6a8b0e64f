import {
  ROUTE_LOGIN_SETUP_MOBILE,
  ROUTE_LOGIN_SETUP_PASSWORD,
  ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD,
  ROUTE_SIGNIN,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { loginSetupRoutes } from './routes'
import MobileScreen from './screens/MobileScreen'
import PasswordScreen from './screens/PasswordScreen'
import ReCreatePasswordScreen from './screens/ReCreatePasswordScreen'
import UsernameScreen from './screens/UsernameScreen'

export default stack(loginSetupRoutes, {
  [ROUTE_SIGNIN]: UsernameScreen,
  [ROUTE_LOGIN_SETUP_MOBILE]: MobileScreen,
  [ROUTE_LOGIN_SETUP_PASSWORD]: PasswordScreen,
  [ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD]: ReCreatePasswordScreen,
})
