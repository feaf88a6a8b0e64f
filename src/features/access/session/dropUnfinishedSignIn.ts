import { clearAuth, isLoggedIn } from '@/core/network/tokens'
import { clearSession, requestSignInClear } from '@/core/session/sessionActions'
import { dispatch } from '@/core/state/store'
import { signoutRequest } from './signout'

/** Whoever is back at the sign-in has given up the last one half-way: its tokens end, here and at the bank. */
export function dropUnfinishedSignIn() {
  if (!isLoggedIn()) return
  dispatch(signoutRequest())
  clearAuth()
  dispatch(clearSession())
  dispatch(requestSignInClear())
}
