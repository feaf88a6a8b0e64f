import { Linking } from 'react-native'

/** Opens an address outside the app: a web page, a call, an e-mail, another app. False when nothing can open it. */
export async function openOutside(url: string): Promise<boolean> {
  try {
    await Linking.openURL(url)
    return true
  } catch {
    return false
  }
}
