import { createStackNavigator } from '@react-navigation/stack'
import CommonMessageScreen from '@/core/components/messages/CommonMessageScreen'
import { buildConfig } from '@/core/config/buildConfig'
import {
  APP_UPDATE_SCREEN,
  CHANGE_NUMBER_OTP,
  NAVIGATOR_BIOMETRIC_REGISTER,
  NAVIGATOR_POST_LOGIN,
  NAVIGATOR_PRE_LOGIN,
  ROUTE_CMN_MESSAGE,
  ROUTE_COUNTRY_LIST,
  ROUTE_REDIRECT_HANDLER,
  ROUTE_SEARCH_LIST,
} from '@/core/navigation/routeNames'
import { lazyScreen, routeTable, screensOf, stackOptions } from '@/core/navigation/screens'
import { Env } from '@/core/state/appActions'
import RedirectHandlerScreen from '@/features/access/session/screens/RedirectHandlerScreen'
import { PostLoginNavigator } from './afterSignIn'
import { PreLoginStack } from './PreLoginStack'

const Stack = createStackNavigator()

/** The two halves of the app, before and after sign-in, and the few screens that both open. */
const routes = routeTable({
  [NAVIGATOR_PRE_LOGIN]: PreLoginStack,
  [NAVIGATOR_POST_LOGIN]: PostLoginNavigator,
  ...(buildConfig.ENV_NAME === Env.DEV && { Kit: lazyScreen(() => import('./dev/KitPage')) }),
  // Tells of a lost connection too, when nothing more can be fetched.
  [ROUTE_CMN_MESSAGE]: CommonMessageScreen,
  [CHANGE_NUMBER_OTP]: lazyScreen(() => import('@/features/access/otp/screens/NotYourNumberScreen')),
  [ROUTE_REDIRECT_HANDLER]: RedirectHandlerScreen,
  [ROUTE_COUNTRY_LIST]: lazyScreen(() => import('@/core/lists/CountryListScreen')),
  [ROUTE_SEARCH_LIST]: lazyScreen(() => import('@/core/lists/SearchListScreen')),
  [NAVIGATOR_BIOMETRIC_REGISTER]: lazyScreen(() => import('@/features/access/biometrics/BiometricRegisterStack')),
  [APP_UPDATE_SCREEN]: lazyScreen(() => import('@/core/gates/AppUpdateScreen')),
})

export const RootStackNavigator = () => (
  <Stack.Navigator screenOptions={stackOptions}>{screensOf(routes, Stack.Screen)}</Stack.Navigator>
)
