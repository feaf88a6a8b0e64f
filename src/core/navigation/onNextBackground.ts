import { AppState } from 'react-native'
import { isPhoneInFront } from '@/core/platform/phoneWindow'
import { isWindowOpen } from '@/core/platform/windows'
import { canGoBack } from './navigationService'
import { isScreenWaitingForOrder } from './leaveGuard'

let pending: (() => void) | undefined

// Android also reports `background` when one of its own dialogs opens. An open sheet may contain input, or have opened
// Android's share sheet, which reports its end before it is shown.
const isIdle = () => !canGoBack() && !isScreenWaitingForOrder() && !isPhoneInFront() && !isWindowOpen()

AppState.addEventListener('change', (state) => {
  if (!pending || state !== 'background' || !isIdle()) return
  pending()
  pending = undefined
})

/**
 * Calls back when the app next goes to the background from the home or the sign-in, with nothing open. For changes that
 * may end the app. Only the last callback is called.
 */
export const onNextBackground = (callback: () => void) => void (pending = callback)
