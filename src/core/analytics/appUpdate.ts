import { getBuildNumber } from '@/core/device/phone'
import { getCurrentRoute, goBackToPreviousRoute, navigate, oncePageIsFree } from '@/core/navigation/navigationService'
import { APP_UPDATE_SCREEN } from '@/core/navigation/routeNames'
import { fetchForcedUpdate } from './providers/remoteConfig'

let isForced = true
/** Whether the update screen has to stay. */
export const isUpdateForced = () => isForced

/** Opens the update screen if this build is too old, and closes it once the bank accepts the build again. */
export async function checkForcedUpdate() {
  const update = await fetchForcedUpdate()
  const { force_update_current_version: oldest, force_update_required: required, force_update_store_url } = update
  // Without a value the requirement is unknown, so an open update screen stays.
  if (Number.isNaN(oldest)) return
  isForced = oldest > Number(getBuildNumber()) && required
  if (isForced) oncePageIsFree(() => isForced && navigate(APP_UPDATE_SCREEN, { force_update_store_url }))
  else if (getCurrentRoute() === APP_UPDATE_SCREEN) goBackToPreviousRoute()
}
