import { canGoBack, goBackToPreviousRoute } from './navigationService'
import { isLeavingBlocked } from './leaveGuard'

/** Milliseconds after going back in which another press is ignored. */
const DOUBLE_PRESS = 350

let lastPress = -Infinity

/** Ignores the second press of a double press on Back, which would close the next screen, too. */
export function backOnce(goBack: () => void) {
  const notePress = () => {
    lastPress = Date.now()
  }
  if (isLeavingBlocked() || Math.abs(Date.now() - lastPress) < DOUBLE_PRESS) return
  notePress()
  goBack()
  // React renders in a microtask, and a slow phone delivers the second press only after that.
  queueMicrotask(notePress)
}

export const forgetBackPresses = () => {
  lastPress = -Infinity
}

type BackKeyHandler = { isInFront: () => boolean; onBack: () => void; holds?: boolean }

const handlers: BackKeyHandler[] = []

/** Adds a handler for the back key. The newest of the focused screen is called, or one that `holds` the key. */
export function handleBackPress(handler: BackKeyHandler) {
  handlers.push(handler)
  return () => void handlers.splice(handlers.indexOf(handler), 1)
}

/** Handles a press on the back key. Returns false if it should leave the app. */
export function pressBackKey() {
  let isHandled = true
  backOnce(() => {
    const focused = handlers.filter(({ isInFront }) => isInFront())
    const handler = focused.find(({ holds }) => holds) ?? focused.at(-1)
    if (handler) handler.onBack()
    else if (canGoBack()) goBackToPreviousRoute()
    else isHandled = false
  })
  return isHandled
}
