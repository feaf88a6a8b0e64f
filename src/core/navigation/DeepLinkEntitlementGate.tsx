import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent, useRef } from 'react'
import { useTranslation } from 'react-i18next'
import { buildConfig } from '@/core/config/buildConfig'
import type { ScreenProps } from '@/core/navigation/screenProps'
import { isRestricted } from '@/core/session/entitlements'
import { useSession } from '@/core/session/useSession'
import { navigateWithDeeplink } from './linking'
import { backToDashboard, navigate } from './navigationService'
import { ROUTE_DASHBOARD, ROUTE_DEEPLINK_ENT_SCREEN } from './routeNames'
import { showMessage } from './showMessage'

/** How long this empty screen may be seen, in milliseconds. */
const PATIENCE = 500

type Props = ScreenProps<typeof ROUTE_DEEPLINK_ENT_SCREEN>

/** Stands before a service that a link opens, and lets through only whom the bank allows it. It draws nothing. */
export default function DeepLinkEntitlementGate({ route }: Props) {
  const { targetRoute = '', ent = '' } = route.params ?? {}
  const { restrictedActions } = useSession().sessionInfo
  const { t } = useTranslation()
  const isFocused = useIsFocused()
  const answered = useRef<Props['route']['params']>(undefined)

  const showRefusal = () =>
    showMessage(
      { navigate },
      {
        variant: 'error',
        heading: t('errors.somethingSeemsWrong'),
        subHeading: t('prelaunch.entitelmentCheck.message'),
        customerCare: true,
        navTo: ROUTE_DASHBOARD,
        btnText: t('sendMoney.backToDashboard'),
      },
    )

  const act = useEffectEvent(() => {
    // Nothing is left to open, or somebody came back to this empty screen and wants to leave it.
    if (!targetRoute || answered.current === route.params) return backToDashboard()
    answered.current = route.params
    if (isRestricted([ent], restrictedActions)) showRefusal()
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
