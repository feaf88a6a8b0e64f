import { useDispatch } from 'react-redux'
import { useNotificationPermission } from '@/core/gates/useNotificationPermission'
import { getNestedNavigators, navigate, navWithReset } from '@/core/navigation/navigationService'
import {
  NAVIGATOR_POST_LOGIN,
  NAVIGATOR_PRE_LOGIN,
  ROUTE_DASHBOARD,
  ROUTE_NOTIFICATION_PERMISSION,
} from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { clearDeepLinkObj } from '@/core/state/appActions'
import { useAppSelector } from '@/core/state/useAppSelector'
import { BIOMETRIC_USAGE_VARIANT, type BiometricVariant } from '../types'
import { getBiometricUsageConfig } from './usage'

/** Goes on from the biometric screens: into the app after a sign-in, or back to the wallet that opened them. */
export function useWayOn(navigation: Navigation, variant?: BiometricVariant) {
  const dispatch = useDispatch()
  const target = useAppSelector((state) => state.app.setup.deeplinkInitialObj)
  const { checkIfPermissionDialogRequired: isPromptDue } = useNotificationPermission(navigation)

  const goOn = () => {
    const { onWithoutBiometricClickRoute: route } = getBiometricUsageConfig(variant)
    if (variant !== BIOMETRIC_USAGE_VARIANT.LOGIN) {
      if (route) navigate(NAVIGATOR_POST_LOGIN, { screen: ROUTE_DASHBOARD, params: { screen: route } })
    } else if (isPromptDue) navigate(NAVIGATOR_PRE_LOGIN, { screen: ROUTE_NOTIFICATION_PERMISSION })
    // The sign-in must not be behind the home: whoever goes back leaves the app.
    else navWithReset({ screen: ROUTE_DASHBOARD }, NAVIGATOR_POST_LOGIN)
  }

  /** The same, but a link that the customer came by is opened first; it waits for the question about notifications. */
  const goOnByLink = () => {
    if (!target?.journey || isPromptDue) return goOn()
    navWithReset(getNestedNavigators(target), target.journey)
    dispatch(clearDeepLinkObj())
  }
  return { goOn, goOnByLink }
}
