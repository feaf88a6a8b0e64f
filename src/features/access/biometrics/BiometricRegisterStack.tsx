import { createStackNavigator } from '@react-navigation/stack'
import {
  BIOMETRIC_SCREEN,
  ROUTE_BIOMETRIC_ERROR,
  ROUTE_BIOMETRIC_LOADER,
  ROUTE_BIOMETRIC_SETTINGS,
  ROUTE_TnC,
} from '@/core/navigation/routeNames'
import { lazyScreen, routeTable, screensOf, stackOptions } from '@/core/navigation/screens'
import BiometricEnablePromptScreen from './screens/BiometricEnablePromptScreen'
import BiometricErrorScreen from './screens/BiometricErrorScreen'
import BiometricLoaderScreen from './screens/BiometricLoaderScreen'
import WalletBiometricRedirect from './screens/WalletBiometricRedirect'
import './texts'

const Stack = createStackNavigator()

/** Sets up biometric sign-in, after a sign-in or from the wallet. */
const routes = routeTable({
  [ROUTE_TnC]: lazyScreen(() => import('../terms/screens/TncAcceptanceScreen')),
  [ROUTE_BIOMETRIC_LOADER]: WalletBiometricRedirect,
  [ROUTE_BIOMETRIC_ERROR]: BiometricErrorScreen,
  [ROUTE_BIOMETRIC_SETTINGS]: BiometricEnablePromptScreen,
  [BIOMETRIC_SCREEN]: BiometricLoaderScreen,
})

export default function BiometricRegisterStack() {
  return (
    <Stack.Navigator screenOptions={{ headerShown: false, cardStyle: stackOptions.cardStyle }}>
      {screensOf(routes, Stack.Screen)}
    </Stack.Navigator>
  )
}
