import {
  ROUTE_DEVICE_SETUP_INTRO,
  ROUTE_LOGIN_SETUP_MOBILE,
  ROUTE_LOGIN_SETUP_PASSWORD,
  ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD,
  ROUTE_PASSCODE_CONFIRM,
  ROUTE_PASSCODE_ENTER,
  ROUTE_PASSCODE_SELECT,
  ROUTE_SIGNIN,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { loginSetupRoutes } from './routes'
import MobileScreen from './screens/MobileScreen'
import PasswordScreen from './screens/PasswordScreen'
import ReCreatePasswordScreen from './screens/ReCreatePasswordScreen'
import UsernameScreen from './screens/UsernameScreen'
import DeviceSetupIntroScreen from './screens/DeviceSetupIntroScreen'
import PasscodeSelectScreen from '../passcode/screens/PasscodeSelectScreen'
import PasscodeConfirmScreen from '../passcode/screens/PasscodeConfirmScreen'
import PasscodeEnterScreen from '../passcode/screens/PasscodeEnterScreen'

export default stack(loginSetupRoutes, {
  [ROUTE_SIGNIN]: UsernameScreen,
  [ROUTE_LOGIN_SETUP_MOBILE]: MobileScreen,
  [ROUTE_LOGIN_SETUP_PASSWORD]: PasswordScreen,
  [ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD]: ReCreatePasswordScreen,
  [ROUTE_DEVICE_SETUP_INTRO]: DeviceSetupIntroScreen,
  [ROUTE_PASSCODE_SELECT]: PasscodeSelectScreen,
  [ROUTE_PASSCODE_CONFIRM]: PasscodeConfirmScreen,
  [ROUTE_PASSCODE_ENTER]: PasscodeEnterScreen,
})
