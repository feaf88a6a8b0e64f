import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { buildConfig } from '@/core/config/buildConfig'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isRestricted } from '@/core/session/entitlements'
import { useSession } from '@/core/session/useSession'
import { navigateWithDeeplink, tellWithheld } from './linking'
import { backToDashboard } from './navigationService'
import type { ROUTE_DEEPLINK_ENT_SCREEN } from './routeNames'

/** How long this empty screen may be seen, in milliseconds. */
const PATIENCE = 500

type Props = ScreenProps<typeof ROUTE_DEEPLINK_ENT_SCREEN>

/** Stands before a service that a link opens, and lets through only whom the bank allows it. It draws nothing. */
export default function DeepLinkEntitlementGate({ route }: Props) {
  const { targetRoute = '', ent = '' } = route.params ?? {}
  const { restrictedActions } = useSession().sessionInfo
  const isFocused = useIsFocused()
  const answered = useRef<Props['route']['params']>(undefined)

  const act = useEffectEvent(() => {
    // Nothing is left to open, or somebody came back to this empty screen and wants to leave it.
    if (!targetRoute || answered.current === route.params) return backToDashboard()
    answered.current = route.params
    if (isRestricted([ent], restrictedActions)) tellWithheld()
    else navigateWithDeeplink(buildConfig.DEEPLINK_PREFIX + targetRoute)
  })

  useEffect(() => {
    if (!isFocused) return
    act()
    // A target that no navigator knows leaves the customer here.
    const timer = setTimeout(backToDashboard, PATIENCE)
    return () => clearTimeout(timer)
  }, [isFocused, route.params])

  return null
}
