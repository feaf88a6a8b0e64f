import { Linking, PermissionsAndroid, Platform } from 'react-native'
import { translate } from '@/core/i18n/texts'

export type Access = 'camera' | 'contacts' | 'location' | 'storage'
/** "blocked": now it can only be allowed in the settings. */
export type PermissionAnswer = 'granted' | 'refused' | 'blocked'

const answerOf = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }): PermissionAnswer =>
  granted ? 'granted' : canAskAgain ? 'refused' : 'blocked'

async function askAndroid(...question: Parameters<typeof PermissionsAndroid.request>) {
  const answer = await PermissionsAndroid.request(...question)
  return answerOf({ granted: answer === 'granted', canAskAgain: answer !== 'never_ask_again' })
}

/** Requests a permission. The phone opens its dialog only if the customer hasn't decided yet. */
export const askDevice: Record<Access, () => Promise<PermissionAnswer>> = {
  camera: async () =>
    Platform.OS === 'android'
      ? askAndroid('android.permission.CAMERA', {
          title: translate('global.cameraPermissionTitle'),
          message: translate('global.cameraPermissionDescription'),
          buttonPositive: translate('lable.ok'),
        })
      : answerOf(await (await import('expo-image-picker')).requestCameraPermissionsAsync()),
  contacts: async () => answerOf(await (await import('expo-contacts/legacy')).requestPermissionsAsync()),
  location: async () => answerOf(await (await import('expo-location')).requestForegroundPermissionsAsync()),
  // Since Android 10, apps need no permission to add downloads.
  storage: async () =>
    Platform.OS === 'android' && Platform.Version < 29
      ? askAndroid('android.permission.WRITE_EXTERNAL_STORAGE')
      : 'granted',
}

/** Undefined in browsers, whose settings a page can't open. */
export const openSettings: (() => void) | undefined = () => void Linking.openSettings()
