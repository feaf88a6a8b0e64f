import { useEffectEvent, useLayoutEffect } from 'react'
import { ClickEventCodes } from '@/core/analytics/clickEvents'
import { reportClick } from '@/core/analytics/reportClick'
import { NAVIGATOR_PROFILE_SECTION } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { useSession } from '@/core/session/useSession'
import { useAppTheme } from '@/themes/useAppTheme'

/** What every home does: it gives the app the colours of the customer's segment, and leads to the profile. */
export function useHome(navigation: Navigation) {
  const { userSegments = '', userType = '', countryCode = '' } = useSession().sessionInfo
  const { select } = useAppTheme()

  // Before the first picture, or the customer would see another segment's colours for a moment.
  const applyTheme = useEffectEvent(() => select({ userSegments, userType, countryCode }))
  useLayoutEffect(() => applyTheme(), [])

  const openProfile = () => {
    reportClick(ClickEventCodes.DASHBOARD_PROFILE)
    navigation.navigate(NAVIGATOR_PROFILE_SECTION)
  }
  return { openProfile }
}
