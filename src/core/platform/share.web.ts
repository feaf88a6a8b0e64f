import { translate } from '@/core/i18n/texts'
import { errorFound } from '@/core/state/globalActions'
import { dispatch } from '@/core/state/store'
import { copyText } from './clipboard'

/** Opens the browser's share sheet. If it has none, the text is copied, and a message says so. */
export async function shareMessage(message: string): Promise<void> {
  if (navigator.share) return navigator.share({ text: message }).catch(() => undefined)
  if (await copyText(message)) dispatch(errorFound({ success: true, message: translate('platform.copiedToShare') }))
}
