import { AppState } from 'react-native'
import { isPhoneInFront } from '@/core/platform/phoneWindow'
import { canGoBack } from './navigationService'
import { isOrderAwaited } from './staying'

let waiting: (() => void) | undefined

// Android tells of its own dialogs, too, as if the customer had left the app.
const isNothingBegun = () => !canGoBack() && !isOrderAwaited() && !isPhoneInFront()

AppState.addEventListener('change', (state) => {
  if (!waiting || state !== 'background' || !isNothingBegun()) return
  waiting()
  waiting = undefined
})

/**
 * Does it when the customer next leaves the app from the home or the sign-in, with nothing begun: for what may end the
 * app. Of several things only the last is done.
 */
export const onceLeft = (act: () => void) => void (waiting = act)
