import { useEffect } from 'react'
import { useSession } from '@/core/session/useSession'
import { isOzaApp } from '@/core/utils/segments'
import { showBdayAppIcon } from './birthday'
import { updateAppIcon, updateBirthdayAppIcon } from './launcherIcon'

/** Sets the launcher icon of the signed-in customer's segment. Renders nothing. */
export function AppIconUpdater() {
  const { sessionInfo } = useSession()

  useEffect(() => {
    const { countryCode, userType, userSegments, dateOfBirth, restrictedActions } = sessionInfo
    if (!countryCode || !userType || !userSegments) return
    if (isOzaApp() && dateOfBirth && showBdayAppIcon(dateOfBirth, restrictedActions)) updateBirthdayAppIcon()
    else updateAppIcon({ countryCode, userType, userSegments })
  }, [sessionInfo])

  return null
}
