import { takeEvery } from 'redux-saga/effects'
import { followSession } from '@/core/network/tokens'
import { LOGOUT_FULLFILLED } from '@/core/state/globalActions'
import { vevoSdk } from './vevoSdk'

/*
 * The SDK keeps acting for the customer whose token it received last. So it is terminated with that customer's session,
 * and operations fail until the next session has set its own token.
 */

let isStarted = false
let ending: Promise<unknown> = Promise.resolve()
let hasEnded = () => true

export const isSignedIn = () => !hasEnded()

export async function startSdk() {
  await ending
  isStarted = true
  await vevoSdk.initializeSdk()
}

export async function signIn(token: string) {
  const hasSessionEnded = followSession()
  await vevoSdk.setAuthToken(token)
  hasEnded = hasSessionEnded
}

export function* watchWalletSession() {
  yield takeEvery(LOGOUT_FULLFILLED, () => {
    if (isStarted) ending = vevoSdk.terminateAppInstance().catch(() => undefined)
    isStarted = false
  })
}
