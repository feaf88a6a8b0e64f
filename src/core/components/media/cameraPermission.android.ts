import { PermissionsAndroid } from 'react-native'
import { translate } from '@/core/i18n/texts'
import type { CameraPermission } from './cameraPermission'
import { cameraRationale } from './pickerActions'

/** Android lets the app say why it asks. */
export async function askForCamera(): Promise<CameraPermission> {
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.CAMERA!, {
    title: translate(cameraRationale.title),
    message: translate(cameraRationale.message),
    buttonPositive: translate(cameraRationale.buttonPositive),
  })
  if (answer === PermissionsAndroid.RESULTS.GRANTED) return 'granted'
  return answer === PermissionsAndroid.RESULTS.NEVER_ASK_AGAIN ? 'blocked' : 'refused'
}
