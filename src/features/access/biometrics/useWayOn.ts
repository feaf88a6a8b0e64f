import { useNotificationPermission } from '@/core/gates/useNotificationPermission'
import { completeSignIn } from '@/core/navigation/linking'
import { finishJourney } from '@/core/navigation/navigationService'
import { ROUTE_NOTIFICATION_PERMISSION } from '@/core/navigation/routeNames'
import { BIOMETRIC_USAGE_VARIANT, type BiometricVariant } from '../shared/types'
import { getBiometricUsageConfig } from './usage'

/** Leaves the biometric screens: into the app after a sign-in, or back to the wallet that opened them. */
export function useWayOn(variant?: BiometricVariant) {
  const { checkIfPermissionDialogRequired: isPromptDue } = useNotificationPermission()
  return () => {
    const { onWithoutBiometricClickRoute: route } = getBiometricUsageConfig(variant)
    if (variant === BIOMETRIC_USAGE_VARIANT.LOGIN) {
      if (isPromptDue) finishJourney(ROUTE_NOTIFICATION_PERMISSION)
      else completeSignIn()
    } else if (route) finishJourney(route)
    else finishJourney()
  }
}
