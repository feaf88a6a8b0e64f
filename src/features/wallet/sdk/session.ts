import { takeEvery } from 'redux-saga/effects'
import { followSession } from '@/core/network/tokens'
import { LOGOUT_FULLFILLED } from '@/core/state/globalActions'
import { vevoSdk } from './vevoSdk'

/*
 * The SDK goes on as the customer whose token it was given last. So it ends with that customer's session, and answers
 * nobody until the next session has given it a token of its own.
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
