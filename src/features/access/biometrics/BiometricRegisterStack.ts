import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { biometricRoutes } from './routes'
import BiometricEnablePromptScreen from './screens/BiometricEnablePromptScreen'
import BiometricErrorScreen from './screens/BiometricErrorScreen'
import BiometricLoaderScreen from './screens/BiometricLoaderScreen'
import EnableFaceScreen from './screens/EnableFaceScreen'
import WalletBiometricRedirect from './screens/WalletBiometricRedirect'
import './texts'

export default stack(biometricRoutes, {
  [names.BIOMETRIC_SCREEN]: BiometricLoaderScreen,
  [names.ROUTE_BIOMETRIC_LOADER]: WalletBiometricRedirect,
  [names.ROUTE_BIOMETRIC_SETTINGS]: BiometricEnablePromptScreen,
  [names.ROUTE_BIOMETRIC_ERROR]: BiometricErrorScreen,
  [names.ROUTE_ENABLE_FACE]: EnableFaceScreen,
})
