import { endApplication } from '@/core/network/tokens'
import { applicationEnded } from '@/core/state/globalActions'
import { dispatch } from '@/core/state/store'

/**
 * Ends all that somebody who isn't signed in has entered, asked for or proved, as a whole: whoever comes next begins with
 * nothing but the slices that are named.
 */
export function endApplications(...kept: string[]) {
  endApplication()
  dispatch(applicationEnded(kept))
}
