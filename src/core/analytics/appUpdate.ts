import { nativeBuildVersion } from 'expo-application'
import { getCurrentRoute, goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import { APP_UPDATE_SCREEN } from '@/core/navigation/routeNames'
import { fetchForcedUpdate } from './providers/remoteConfig'

/** Sends the customer of a build that is too old to the store. */
export async function checkForcedUpdate() {
  const update = await fetchForcedUpdate()
  const { force_update_current_version: oldest, force_update_required: required, force_update_store_url } = update
  const build = Number(nativeBuildVersion)
  if (oldest > build && required) navigate(APP_UPDATE_SCREEN, { force_update_store_url })
  // Without an answer it is not known, and the screen stays.
  else if (oldest <= build && getCurrentRoute() === APP_UPDATE_SCREEN) goBackToPreviousRoute()
}
