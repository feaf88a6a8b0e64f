import { useEffect } from 'react'
import { useSession } from '@/core/session/useSession'
import { isOzaApp } from '@/core/utils/segments'
import { showBdayAppIcon } from './birthday'
import { updateAppIcon, updateBirthdayAppIcon } from './launcherIcon'

/** Keeps the icon on the phone's home screen in step with the signed-in customer's segment. Draws nothing. */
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
