export type CameraPermission = 'granted' | 'refused' | 'blocked'

/** Asks for the camera; "blocked" when only the phone's settings can allow it any more. */
export async function askForCamera(): Promise<CameraPermission> {
  const { requestCameraPermissionsAsync } = await import('expo-image-picker')
  const { granted, canAskAgain } = await requestCameraPermissionsAsync()
  return granted ? 'granted' : canAskAgain ? 'refused' : 'blocked'
}
