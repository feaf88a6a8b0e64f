import type { UnknownAction } from 'redux'
import { APPLICATION_ENDED, REQUEST_RESET } from '@/core/state/globalActions'
import { frameSlices } from './frameState'

/** The slices that outlive a customer's session, and what somebody who isn't signed in leaves behind. */
const lasting: Record<string, string[]> = {
  [REQUEST_RESET]: ['app', 'device'],
  [APPLICATION_ENDED]: Object.keys(frameSlices),
}

/** At the end of a session, or of an application, all other slices start anew. */
export const endingSessions =
  <State extends object>(slices: (state: State | undefined, action: UnknownAction) => State) =>
  (state: State | undefined, action: UnknownAction): State => {
    const kept = state && lasting[action.type]
    return slices(
      kept ? (Object.fromEntries(kept.map((key) => [key, state[key as keyof State]])) as State) : state,
      action,
    )
  }
