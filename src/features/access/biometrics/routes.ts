import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { ApiFailure } from '@/core/state/requestState'
import type { BiometricVariant } from '../shared/types'

type Params = { biometricVariant?: BiometricVariant; info?: { error?: ApiFailure } }

/** Sets up biometric sign-in, after a sign-in or from the wallet. */
export const biometricRoutes = journey('always', () => import('./BiometricRegisterStack'), {
  [names.BIOMETRIC_SCREEN]: screen<Params>(),
  [names.ROUTE_BIOMETRIC_LOADER]: screen(),
  [names.ROUTE_BIOMETRIC_SETTINGS]: screen<Params>(),
  [names.ROUTE_BIOMETRIC_ERROR]: screen<Params>(),
  [names.ROUTE_ENABLE_FACE]: screen(),
})
