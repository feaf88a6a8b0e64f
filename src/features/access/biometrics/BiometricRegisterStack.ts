import {
  BIOMETRIC_SCREEN,
  ROUTE_BIOMETRIC_ERROR,
  ROUTE_BIOMETRIC_LOADER,
  ROUTE_BIOMETRIC_SETTINGS,
  ROUTE_ENABLE_FACE,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { biometricRoutes } from './routes'
import BiometricEnablePromptScreen from './screens/BiometricEnablePromptScreen'
import BiometricErrorScreen from './screens/BiometricErrorScreen'
import BiometricLoaderScreen from './screens/BiometricLoaderScreen'
import WalletBiometricRedirect from './screens/WalletBiometricRedirect'
import EnableFaceScreen from './screens/EnableFaceScreen'
import './texts'

export default stack(biometricRoutes, {
  [BIOMETRIC_SCREEN]: BiometricLoaderScreen,
  [ROUTE_BIOMETRIC_LOADER]: WalletBiometricRedirect,
  [ROUTE_BIOMETRIC_SETTINGS]: BiometricEnablePromptScreen,
  [ROUTE_BIOMETRIC_ERROR]: BiometricErrorScreen,
  [ROUTE_ENABLE_FACE]: EnableFaceScreen,
})
