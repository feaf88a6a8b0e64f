import {
  BIOMETRIC_SCREEN,
  ROUTE_BIOMETRIC_ERROR,
  ROUTE_BIOMETRIC_LOADER,
  ROUTE_BIOMETRIC_SETTINGS,
  ROUTE_ENABLE_FACE,
} from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { ApiFailure } from '@/core/state/requestState'
import type { BiometricVariant } from '../types'

type Params = { biometricVariant?: BiometricVariant; info?: { error?: ApiFailure } }

/** Sets up biometric sign-in, after a sign-in or from the wallet. */
export const biometricRoutes = journey('always', () => import('./BiometricRegisterStack'), {
  [BIOMETRIC_SCREEN]: screen<Params>(),
  [ROUTE_BIOMETRIC_LOADER]: screen(),
  [ROUTE_BIOMETRIC_SETTINGS]: screen<Params>(),
  [ROUTE_BIOMETRIC_ERROR]: screen<Params>(),
  [ROUTE_ENABLE_FACE]: screen(),
})
