import { type AlternateAppIcons, getAppIconName, setAlternateAppIcon } from 'expo-alternate-app-icons'
import { Platform } from 'react-native'
import { nextTouch, openPhoneWindow } from './phoneWindow'

/** Shows another of the icons that are packaged with the app on the home screen; the empty name is the usual one. */
export const changeIcon = async (name: string): Promise<void> => {
  // Android knows the icons as parts of the app, whose names have no underscore.
  const icon = ((Platform.OS === 'android' ? name.replaceAll('_', '') : name) as AlternateAppIcons) || null
  if (getAppIconName() === icon) return
  // An iPhone tells its owner of each change in a window of its own, which is still there when the change is done.
  await openPhoneWindow(async () => {
    await setAlternateAppIcon(icon)
    await nextTouch()
  })
}
