import { type AlternateAppIcons, getAppIconName, setAlternateAppIcon } from 'expo-alternate-app-icons'
import { Platform } from 'react-native'
import { nextTouch, openPhoneWindow } from './phoneWindow'

/** Changes the launcher icon to one of those in the app's package. An empty name restores the default. */
export const changeIcon = async (name: string): Promise<void> => {
  // On Android the icons are app components, whose names have no underscore.
  const icon = ((Platform.OS === 'android' ? name.replaceAll('_', '') : name) as AlternateAppIcons) || null
  if (getAppIconName() === icon) return
  // iOS shows an alert about each change, which is still open when the promise resolves.
  await openPhoneWindow(async () => {
    await setAlternateAppIcon(icon)
    await nextTouch()
  })
}
