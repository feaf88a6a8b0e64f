import { endApplication } from '@/core/network/tokens'
import { applicationEnded } from '@/core/state/globalActions'
import { dispatch } from '@/core/state/store'

/**
 * Deletes the tokens and the data of all applications before the sign-in, so that the next applicant starts empty. The
 * slices in `kept` stay.
 */
export function endApplications(...kept: string[]) {
  endApplication()
  dispatch(applicationEnded(kept))
}
