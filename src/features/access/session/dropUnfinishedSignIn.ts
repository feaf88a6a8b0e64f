import { clearAuth, isLoggedIn } from '@/core/network/tokens'
import { requestMaintenanceCheck } from '@/core/session/maintenance'
import { clearSession, requestSignInClear } from '@/core/session/sessionActions'
import { dispatch } from '@/core/state/store'
import { signoutRequest } from './signout'

/**
 * Drops the tokens of a sign-in that the customer abandoned half-way, also at the bank. Called when the sign-in is
 * shown.
 */
export function dropUnfinishedSignIn() {
  if (!isLoggedIn()) return
  dispatch(signoutRequest())
  clearAuth()
  dispatch(clearSession())
  dispatch(requestSignInClear())
  // The response to a pending check is lost with the session.
  dispatch(requestMaintenanceCheck())
}
