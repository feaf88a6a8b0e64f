import { Linking } from 'react-native'

/** Opens a URL outside the app, e.g. a web page, a call or an e-mail. Resolves to false if nothing can open it. */
export async function openOutside(url: string): Promise<boolean> {
  try {
    await Linking.openURL(url)
    return true
  } catch {
    return false
  }
}
