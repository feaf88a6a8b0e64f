import {
  getTrackingPermissionsAsync,
  isAvailable,
  PermissionStatus,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency'

/** Opens iOS's tracking prompt, unless tracking is already allowed or the prompt isn't available. */
export async function requestAppTrackingPermission(): Promise<void> {
  try {
    if (!isAvailable()) return
    const { status } = await getTrackingPermissionsAsync()
    if (status !== PermissionStatus.GRANTED) await requestTrackingPermissionsAsync()
  } catch {
    // Without permission nothing is tracked.
  }
}
