import { BIOMETRIC_SCREEN, ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import type { FreeRoute, ScreenProps } from '@/core/navigation/screenProps'
import { BIOMETRIC_USAGE_VARIANT, type BiometricVariant } from '../shared/types'

export type BiometricScreenProps = ScreenProps<typeof BIOMETRIC_SCREEN>

const usages: Record<string, { onWithoutBiometricClickRoute?: FreeRoute } | undefined> = {
  [BIOMETRIC_USAGE_VARIANT.LOGIN]: { onWithoutBiometricClickRoute: ROUTE_DASHBOARD },
  [BIOMETRIC_USAGE_VARIANT.VEVO]: { onWithoutBiometricClickRoute: 'vevo' },
}

/** The route for a customer who skips the biometric setup. */
export const getBiometricUsageConfig = (variant?: BiometricVariant) => usages[variant ?? ''] ?? {}

/** The benefits of biometrics, as translation keys. */
export const getFeatures = () =>
  (['0', '1', '2'] as const).map((id) => ({ id, description: `biometric.faceSetup.feature.${id}` as const }))
