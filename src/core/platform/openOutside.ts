import { Linking, Platform } from 'react-native'
import { errorFloatingMessage } from '@/core/components/banners/floatingMessages'
import { translate } from '@/core/i18n/texts'
import { dispatch } from '@/core/state/store'

/** Like `openOutside`, for callers with a message of their own. Resolves to false if nothing can open the URL. */
export async function tryOutside(url: string): Promise<boolean> {
  // A browser would open the app itself again.
  if (!url) return false
  try {
    await Linking.openURL(url)
    return true
  } catch {
    return false
  }
}

/** Opens a URL outside the app, e.g. a web page, a call or an e-mail, and shows a message if the phone can't. */
export async function openOutside(url: string) {
  if (await tryOutside(url)) return
  // Every iPhone can call, but asks first, and may report it as an error if the customer cancels.
  const isCancelled = Platform.OS === 'ios' && url.startsWith('tel:')
  if (!isCancelled) errorFloatingMessage(dispatch, translate('platform.notOpened'))
}
