import { createStackNavigator } from '@react-navigation/stack'
import {
  ACCEPT_TERMS_AND_CONDITIONS_SCREEN,
  BIOMETRIC_SIGNIN,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_NEW_OR_EXISTING_USER_SCREEN,
  ROUTE_NOTIFICATION_PERMISSION,
  ROUTE_POSTLOGIN_OTP,
  ROUTE_PRELOGIN_OTP,
  ROUTE_SIGNIN_SCREEN,
} from '@/core/navigation/routeNames'
import { lazyScreen, routeTable, screensOf } from '@/core/navigation/screens'
import { authRoutesMap } from '@/features/access/routes'
import PreLoginDrawer from './PreLoginDrawer'

const Stack = createStackNavigator()

/** Every screen that people can reach before they have signed in. */
const routes = routeTable({
  [ROUTE_NEW_OR_EXISTING_USER_SCREEN]: PreLoginDrawer,
  [ROUTE_LOGIN_SETUP_USERNAME]: {
    component: PreLoginDrawer,
    initialParams: { screenName: ROUTE_LOGIN_SETUP_USERNAME },
  },
  ...authRoutesMap,
  [ROUTE_SIGNIN_SCREEN]: lazyScreen(() => import('@/features/access/landing/screens/LanguageScreen')),
  [BIOMETRIC_SIGNIN]: { component: PreLoginDrawer, initialParams: { screenName: BIOMETRIC_SIGNIN } },
  [ROUTE_PRELOGIN_OTP]: lazyScreen(() => import('@/features/access/otp/screens/PreLoginOTPScreen')),
  [ROUTE_POSTLOGIN_OTP]: lazyScreen(() => import('@/features/access/otp/screens/PostLoginOTPScreen')),
  [ACCEPT_TERMS_AND_CONDITIONS_SCREEN]: lazyScreen(
    () => import('@/features/access/terms/screens/TermsAndConditionsScreen'),
  ),
  [ROUTE_NOTIFICATION_PERMISSION]: lazyScreen(() => import('@/core/gates/NotificationPermissionScreen')),
})

export const PreLoginStack = () => (
  <Stack.Navigator
    initialRouteName={ROUTE_NEW_OR_EXISTING_USER_SCREEN}
    screenOptions={{ headerShown: false, gestureEnabled: false, cardStyle: { backgroundColor: '#FFFFFF' } }}
  >
    {screensOf(routes, Stack.Screen)}
  </Stack.Navigator>
)
