import { useEffectEvent, useLayoutEffect } from 'react'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { NAVIGATOR_PROFILE_SECTION } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { COUNTRY } from '@/core/state/appActions'
import { useAppTheme } from '@/themes/useAppTheme'

/** Shared by all homes: applies the theme of the customer's segment, and opens the profile. */
export function useHome(navigation: Navigation) {
  const { userSegments = '', userType = '', countryCode } = useSession().sessionInfo
  const { select } = useAppTheme()

  // This also stores the country, by which a transfer counts as local or international.
  const applyTheme = useEffectEvent(() => select({ userSegments, userType, countryCode: countryCode || COUNTRY.AE }))
  // A layout effect, so that another segment's colours are never visible.
  useLayoutEffect(() => applyTheme(), [])

  const openProfile = () => {
    reportClick(ClickEventCodes.DASHBOARD_PROFILE)
    navigation.navigate(NAVIGATOR_PROFILE_SECTION)
  }
  return { openProfile }
}
