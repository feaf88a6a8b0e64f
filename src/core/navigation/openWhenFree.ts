import { AppState } from 'react-native'
import { askToLeave } from '@/core/gates/askToLeave'
import { isWindowOpen } from '@/core/platform/windows'
import { endApplications } from '@/core/session/endApplications'
import { SessionValidationState } from '@/core/state/appActions'
import { readState } from '@/core/state/store'
import { wayOutOf } from './leaving'
import { closeEverything, isAtBottom, isPageFree, isSignInComplete, openState } from './navigationService'
import { subscribeToPageChanges } from './pageChanges'

/** Returns the function that opens a link for the current customer, or nothing if they can't open it now. */
type GetOpener = () => (() => void) | void

/** The last tapped link, until it opens. `stage`: its exit sheet is open, or the old screens are closing. */
let pending: { getOpener: GetOpener; whenSettled: boolean; stage?: 'asking' | 'leaving' } | undefined

/** Milliseconds after a resume until the app can navigate. */
const settleTime = 2000
let resumedAt = Date.now()
let isInBackground = false
AppState.addEventListener('change', (state) => {
  if (isInBackground && state === 'active') resumedAt = Date.now()
  isInBackground = state === 'background' || (isInBackground && state !== 'active')
})

/** True after a resume until the bank has confirmed that the session is still valid. */
const isSessionUnconfirmed = () =>
  isSignInComplete() && readState().app?.setup.sessionValid === SessionValidationState.SESSION_IN_BACKGROUND

const isFree = () => openState() && isPageFree() && !isSessionUnconfirmed()

/**
 * Opens an incoming link over the home or the sign-in, as soon as the current page may be replaced. The open journey is
 * left first, by its own way out and exit sheet. All of its screens close, as the link may lead into the same journey.
 */
export function openWhenFree(getOpener: GetOpener, { whenSettled = false } = {}) {
  // A link that can't open must not replace the pending one.
  if (!getOpener()) return
  // An open exit sheet asks for the newest link, too.
  pending = { getOpener, whenSettled, stage: pending?.stage }
  tryToOpen()
}

/** Called when the customer chooses to stay. */
export const cancelPendingLink = () => {
  pending = undefined
}

async function tryToOpen(): Promise<void> {
  if (!pending || pending.stage === 'asking') return
  const open = pending.getOpener()
  if (!open) return cancelPendingLink()
  if (!isFree()) return
  // At most the settle time, because the phone's clock may have been put back.
  const delay = pending.whenSettled ? Math.min(settleTime, resumedAt + settleTime - Date.now()) : 0
  if (delay > 0) return void setTimeout(tryToOpen, delay)
  if (!pending.stage && (!isAtBottom() || isWindowOpen())) return leave()
  if (!isAtBottom()) return closeEverything()
  cancelPendingLink()
  if (!isSignInComplete()) endApplications()
  open()
}
subscribeToPageChanges(tryToOpen)

function setStage(stage: NonNullable<typeof pending>['stage']) {
  if (pending) pending.stage = stage
}

const topScreen = () => openState()?.routes.at(-1)?.key

async function leave(): Promise<void> {
  const screen = topScreen()
  const wayOut = wayOutOf(openState()!.routes)
  if (wayOut) {
    setStage('asking')
    const agrees = await askToLeave(wayOut)
    setStage(undefined)
    // The sheet also closes, without an answer, when its screen navigates.
    if (!agrees) return topScreen() === screen ? cancelPendingLink() : tryToOpen()
  }
  wayOut?.leave?.()
  // If the screen is still open, its way out may be asking something more.
  if (!wayOut?.leave || topScreen() !== screen) setStage('leaving')
  if (!wayOut?.leave) closeEverything()
}
