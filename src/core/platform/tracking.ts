import {
  getTrackingPermissionsAsync,
  isAvailable,
  PermissionStatus,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency'

/** Asks an iPhone's owner whether the app may track, unless that is allowed or cannot be asked. */
export async function requestAppTrackingPermission(): Promise<void> {
  try {
    if (!isAvailable()) return
    const { status } = await getTrackingPermissionsAsync()
    if (status !== PermissionStatus.GRANTED) await requestTrackingPermissionsAsync()
  } catch {
    // Without an answer nothing is tracked.
  }
}
