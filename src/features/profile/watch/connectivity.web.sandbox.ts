import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { get, post } from '@/core/network/requests'
import type * as Release from './connectivity'

/** The watch that was chosen on the sandbox bank's page. That page also shows what was sent to it. */

const WATCH = '/sandbox/watch'
export type SandboxWatch = { isPaired: boolean; hasApp: boolean }

const watch = async () => (await makeNetworkCall<{ data: SandboxWatch }>(get(WATCH))).data.data

export const isWatchPaired: typeof Release.isWatchPaired = async () => (await watch()).isPaired
export const isWatchAppInstalled: typeof Release.isWatchAppInstalled = async () => (await watch()).hasApp

export const subscribeToWatch: typeof Release.subscribeToWatch = (listener) => {
  // Another watch may have been chosen on the bank's page meanwhile.
  addEventListener('focus', listener)
  return () => void removeEventListener('focus', listener)
}

export const sendToWatch: typeof Release.sendToWatch = async (record) => {
  await makeNetworkCall(post(WATCH, record))
}
