import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import PasscodeConfirmScreen from '../passcode/screens/PasscodeConfirmScreen'
import PasscodeEnterScreen from '../passcode/screens/PasscodeEnterScreen'
import PasscodeSelectScreen from '../passcode/screens/PasscodeSelectScreen'
import { loginSetupRoutes } from './routes'
import DeviceSetupIntroScreen from './screens/DeviceSetupIntroScreen'
import MobileScreen from './screens/MobileScreen'
import PasswordScreen from './screens/PasswordScreen'
import ReCreatePasswordScreen from './screens/ReCreatePasswordScreen'
import UsernameScreen from './screens/UsernameScreen'

export default stack(loginSetupRoutes, {
  [names.ROUTE_SIGNIN]: UsernameScreen,
  [names.ROUTE_LOGIN_SETUP_MOBILE]: MobileScreen,
  [names.ROUTE_LOGIN_SETUP_PASSWORD]: PasswordScreen,
  [names.ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD]: ReCreatePasswordScreen,
  [names.ROUTE_DEVICE_SETUP_INTRO]: DeviceSetupIntroScreen,
  [names.ROUTE_PASSCODE_SELECT]: PasscodeSelectScreen,
  [names.ROUTE_PASSCODE_CONFIRM]: PasscodeConfirmScreen,
  [names.ROUTE_PASSCODE_ENTER]: PasscodeEnterScreen,
})
