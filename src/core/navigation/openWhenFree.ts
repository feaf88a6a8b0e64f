import { AppState } from 'react-native'
import { askToLeave } from '@/core/gates/askToLeave'
import { isWindowOpen } from '@/core/platform/windows'
import { endApplications } from '@/core/session/endApplications'
import { SessionValidationState } from '@/core/state/appActions'
import { readState } from '@/core/state/store'
import { wayOutOf } from './leaving'
import { closeEverything, isAtBottom, isLetIn, isPageFree, openState } from './navigationService'
import { followBy } from './waitingLink'

/** What a link opens for whoever holds the phone now, if anything. */
type Way = () => (() => void) | void

/**
 * The link that was tapped last, until it opens. Its customer is being asked whether to leave what is open, or has agreed
 * and is on the way out.
 */
let waiting: { way: Way; whenSettled: boolean; stage?: 'asking' | 'leaving' } | undefined

/** An app that has just come to the front needs this long until it can navigate. */
const settleTime = 2000
let cameToFront = Date.now()
let isAway = false
AppState.addEventListener('change', (state) => {
  if (isAway && state === 'active') cameToFront = Date.now()
  isAway = state === 'background' || (isAway && state !== 'active')
})

/** Whether the app has been away since, and the bank hasn't answered yet whether the session goes on. */
const isSessionInDoubt = () =>
  isLetIn() && readState().app?.setup.sessionValid === SessionValidationState.SESSION_IN_BACKGROUND

const isFree = () => openState() && isPageFree() && !isSessionInDoubt()

/**
 * Opens a link that comes from outside, in the middle of anything: over the home or the sign-in, and as soon as that may
 * be. What is open then is left by its own way out, with its own question, and nothing of it remains: the page that opens
 * may be of the same journey.
 */
export function openWhenFree(way: Way, { whenSettled = false } = {}) {
  // One that opens nothing now leaves alone what an earlier one has asked.
  if (!way()) return
  waiting = { way, whenSettled }
  follow()
}

/** For a customer who stays after all. */
export const forgetLink = () => {
  waiting = undefined
}

async function follow(): Promise<void> {
  if (!waiting || waiting.stage === 'asking') return
  const open = waiting.way()
  if (!open) return forgetLink()
  if (!isFree()) return
  const unsettled = waiting.whenSettled ? cameToFront + settleTime - Date.now() : 0
  if (unsettled > 0) return void setTimeout(follow, unsettled)
  if (!waiting.stage && (!isAtBottom() || isWindowOpen())) return leave(waiting)
  if (!isAtBottom()) return closeEverything()
  forgetLink()
  if (!isLetIn()) endApplications()
  open()
}
followBy(follow)

const pageInFront = () => openState()?.routes.at(-1)?.key

async function leave(link: NonNullable<typeof waiting>): Promise<void> {
  const page = pageInFront()
  const way = wayOutOf(openState()!.routes)
  if (way) {
    link.stage = 'asking'
    const agrees = await askToLeave(way)
    link.stage = undefined
    if (waiting !== link) return
    // The page may have gone on by itself, which takes the question away.
    if (!agrees) return pageInFront() === page ? forgetLink() : follow()
  }
  way?.leave?.()
  // A way out may have something more to ask.
  if (!way?.leave || pageInFront() !== page) link.stage = 'leaving'
  if (!way?.leave) closeEverything()
}
