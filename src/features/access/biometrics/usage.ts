import { ROUTE_DASHBOARD } from '@/core/navigation/routeNames'
import type { ScreenProps } from '@/core/navigation/screenProps'
import type { ApiFailure } from '@/core/state/requestState'
import { BIOMETRIC_USAGE_VARIANT, type BiometricVariant } from '../types'

export type BiometricScreenProps = ScreenProps<{ biometricVariant?: BiometricVariant; info?: { error?: ApiFailure } }>

const usages: Record<string, { onWithoutBiometricClickRoute?: string } | undefined> = {
  [BIOMETRIC_USAGE_VARIANT.LOGIN]: { onWithoutBiometricClickRoute: ROUTE_DASHBOARD },
  [BIOMETRIC_USAGE_VARIANT.VEVO]: { onWithoutBiometricClickRoute: 'vevo' },
}

/** Where a customer goes on who does not set up biometrics. */
export const getBiometricUsageConfig = (variant?: BiometricVariant) => usages[variant ?? ''] ?? {}

/** What biometrics are good for, as translation keys. */
export const getFeatures = () => ['0', '1', '2'].map((id) => ({ id, description: `biometric.faceSetup.feature.${id}` }))
