import { createStackNavigator } from '@react-navigation/stack'
import { useEffect } from 'react'
import {
  ACCEPT_TERMS_AND_CONDITIONS_SCREEN,
  BIOMETRIC_SIGNIN,
  ROUTE_BIOMETRIC_ERROR,
  ROUTE_CARD_AUTH,
  ROUTE_CARD_AUTH_TMP_DBC,
  ROUTE_LOGIN_SETUP_MOBILE,
  ROUTE_LOGIN_SETUP_PASSWORD,
  ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD,
  ROUTE_LOGIN_SETUP_USERNAME,
  ROUTE_NEW_OR_EXISTING_USER_SCREEN,
  ROUTE_NOTIFICATION_PERMISSION,
  ROUTE_POSTLOGIN_OTP,
  ROUTE_PRELOGIN_OTP,
  ROUTE_RETRIEVE_UN_CARD_CONFIRMATION,
  ROUTE_SET_PASSWORD,
  ROUTE_SIGNIN_SCREEN,
  ROUTE_SIGNUP_ENTER_CARD_DETAILS,
  ROUTE_SIGNUP_USERNAME,
} from '@/core/navigation/routeNames'
import { lazyScreen, routeTable, screensOf, stackOptions } from '@/core/navigation/screens'
import { authRoutesMap } from '@/features/access/routes'
import { fetchAhead } from './afterSignIn'
import PreLoginDrawer from './PreLoginDrawer'

const Stack = createStackNavigator()

/** Every screen that people can reach before they have signed in. */
const routes = routeTable({
  [ROUTE_NEW_OR_EXISTING_USER_SCREEN]: PreLoginDrawer,
  [ROUTE_LOGIN_SETUP_PASSWORD]: lazyScreen(() => import('@/features/access/loginSetup/screens/PasswordScreen')),
  [ROUTE_LOGIN_SETUP_USERNAME]: {
    component: PreLoginDrawer,
    initialParams: { screenName: ROUTE_LOGIN_SETUP_USERNAME },
  },
  [ROUTE_LOGIN_SETUP_MOBILE]: lazyScreen(() => import('@/features/access/loginSetup/screens/MobileScreen')),
  [ROUTE_LOGIN_SETUP_RE_CREATE_PASSWORD]: lazyScreen(
    () => import('@/features/access/loginSetup/screens/ReCreatePasswordScreen'),
  ),
  [ROUTE_SIGNUP_ENTER_CARD_DETAILS]: lazyScreen(
    () => import('@/features/access/registration/screens/AuthCardDetailsScreen'),
  ),
  [ROUTE_CARD_AUTH_TMP_DBC]: lazyScreen(() => import('@/features/access/recovery/screens/TempUserCardAuthScreen')),
  [ROUTE_CARD_AUTH]: lazyScreen(() => import('@/features/access/registration/screens/CardAuthScreen')),
  [ROUTE_RETRIEVE_UN_CARD_CONFIRMATION]: lazyScreen(
    () => import('@/features/access/recovery/screens/RetrieveUsernameScreen'),
  ),
  [ROUTE_SET_PASSWORD]: lazyScreen(() => import('@/features/access/registration/screens/SetPasswordScreen')),
  ...authRoutesMap,
  [ROUTE_SIGNIN_SCREEN]: lazyScreen(() => import('@/features/access/landing/screens/LanguageScreen')),
  [BIOMETRIC_SIGNIN]: { component: PreLoginDrawer, initialParams: { screenName: BIOMETRIC_SIGNIN } },
  [ROUTE_BIOMETRIC_ERROR]: lazyScreen(() => import('@/features/access/biometrics/screens/BiometricErrorScreen')),
  [ROUTE_SIGNUP_USERNAME]: lazyScreen(() => import('@/features/access/registration/screens/CreateUsernameScreen')),
  [ROUTE_PRELOGIN_OTP]: lazyScreen(() => import('@/features/access/otp/screens/PreLoginOTPScreen')),
  [ROUTE_POSTLOGIN_OTP]: lazyScreen(() => import('@/features/access/otp/screens/PostLoginOTPScreen')),
  [ACCEPT_TERMS_AND_CONDITIONS_SCREEN]: lazyScreen(
    () => import('@/features/access/terms/screens/TermsAndConditionsScreen'),
  ),
  [ROUTE_NOTIFICATION_PERMISSION]: lazyScreen(() => import('@/core/gates/NotificationPermissionScreen')),
})

export function PreLoginStack() {
  useEffect(() => {
    // What can't be had now is asked for again when it is opened.
    fetchAhead().catch(() => undefined)
  }, [])
  return (
    <Stack.Navigator initialRouteName={ROUTE_NEW_OR_EXISTING_USER_SCREEN} screenOptions={stackOptions}>
      {screensOf(routes, Stack.Screen)}
    </Stack.Navigator>
  )
}
