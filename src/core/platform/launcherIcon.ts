import { type AlternateAppIcons, setAlternateAppIcon } from 'expo-alternate-app-icons'

/** Shows another of the icons that are packaged with the app on the home screen; the empty name is the usual one. */
export const changeIcon = async (name: string): Promise<void> => {
  await setAlternateAppIcon((name as AlternateAppIcons) || null)
}
