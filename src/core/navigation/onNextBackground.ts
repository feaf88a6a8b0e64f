import { AppState } from 'react-native'
import { isPhoneInFront } from '@/core/platform/phoneWindow'
import { isWindowOpen } from '@/core/platform/windows'
import { canGoBack } from './navigationService'
import { isOrderAwaited } from './staying'

let waiting: (() => void) | undefined

// Android tells of its own dialogs, too, as if the customer had left the app. And a sheet may hold what was typed, or be
// where something is shared from: Android's share sheet answers before it is there.
const isNothingBegun = () => !canGoBack() && !isOrderAwaited() && !isPhoneInFront() && !isWindowOpen()

AppState.addEventListener('change', (state) => {
  if (!waiting || state !== 'background' || !isNothingBegun()) return
  waiting()
  waiting = undefined
})

/**
 * Does it when the customer next leaves the app from the home or the sign-in, with nothing begun: for what may end the
 * app. Of several things only the last is done.
 */
export const onNextBackground = (act: () => void) => void (waiting = act)
