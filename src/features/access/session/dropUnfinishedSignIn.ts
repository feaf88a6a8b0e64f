import { clearAuth, isLoggedIn } from '@/core/network/tokens'
import { requestMaintenanceCheck } from '@/core/session/maintenance'
import { clearSession, requestQuickBalanceAccountClear, requestSignInClear } from '@/core/session/sessionActions'
import { clearRequestQuickBalance } from '@/core/state/appActions'
import { dispatch } from '@/core/state/store'
import { signoutRequest } from './signout'

/**
 * Drops the tokens of a sign-in that the customer abandoned half-way, also at the bank. Ends quick balance, too, because
 * an application must not use its session. Called when the sign-in is shown, and when quick balance closes.
 */
export function dropUnfinishedSignIn() {
  dispatch(clearRequestQuickBalance())
  dispatch(requestQuickBalanceAccountClear())
  if (!isLoggedIn()) return
  dispatch(signoutRequest())
  clearAuth()
  dispatch(clearSession())
  dispatch(requestSignInClear())
  // The response to a pending check is lost with the session.
  dispatch(requestMaintenanceCheck())
}
