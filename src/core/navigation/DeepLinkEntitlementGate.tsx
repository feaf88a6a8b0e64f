import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { buildConfig } from '@/core/config/buildConfig'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isRestricted } from '@/core/session/entitlements'
import { useSession } from '@/core/session/useSession'
import { navigateWithDeeplink, showWithheld } from './linking'
import { backToDashboard } from './navigationService'
import type { ROUTE_DEEPLINK_ENT_SCREEN } from './routeNames'

/** Milliseconds until this empty screen closes. */
const TIMEOUT = 500

type Props = ScreenProps<typeof ROUTE_DEEPLINK_ENT_SCREEN>

/** Opens a link's target if the bank doesn't withhold it from the customer. Renders nothing. */
export default function DeepLinkEntitlementGate({ route }: Props) {
  const { targetRoute = '', ent = '' } = route.params ?? {}
  const { restrictedActions } = useSession().sessionInfo
  const isFocused = useIsFocused()
  const handled = useRef<Props['route']['params']>(undefined)

  const openTarget = useEffectEvent(() => {
    // There is no target, or the customer has come back from it.
    if (!targetRoute || handled.current === route.params) return backToDashboard()
    handled.current = route.params
    if (isRestricted([ent], restrictedActions)) showWithheld()
    else navigateWithDeeplink(buildConfig.DEEPLINK_PREFIX + targetRoute)
  })

  useEffect(() => {
    if (!isFocused) return
    openTarget()
    // An unknown target doesn't open, and would leave the customer on this screen.
    const timer = setTimeout(backToDashboard, TIMEOUT)
    return () => clearTimeout(timer)
  }, [isFocused, route.params])

  return null
}
