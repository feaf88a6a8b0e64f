import { Linking, PermissionsAndroid, Platform } from 'react-native'
import { translate } from '@/core/i18n/texts'

export type Access = 'camera' | 'contacts' | 'location' | 'storage'
/** "blocked": only the settings can allow it any more. */
export type PermissionAnswer = 'granted' | 'refused' | 'blocked'

const answerOf = ({ granted, canAskAgain }: { granted: boolean; canAskAgain: boolean }): PermissionAnswer =>
  granted ? 'granted' : canAskAgain ? 'refused' : 'blocked'

async function askAndroid(...question: Parameters<typeof PermissionsAndroid.request>) {
  const answer = await PermissionsAndroid.request(...question)
  return answerOf({ granted: answer === 'granted', canAskAgain: answer !== 'never_ask_again' })
}

/** Has the phone ask for a permission, unless it knows the answer. */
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
  // From Android 10 on, every app may add to the downloads.
  storage: async () =>
    Platform.OS === 'android' && Platform.Version < 29
      ? askAndroid('android.permission.WRITE_EXTERNAL_STORAGE')
      : 'granted',
}

/** A browser has no settings that a page could open. */
export const openSettings: (() => void) | undefined = () => void Linking.openSettings()
