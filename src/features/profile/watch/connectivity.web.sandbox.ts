import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { get, post } from '@/core/network/requests'
import type * as Release from './connectivity'

/** The watch is the one chosen on the sandbox bank's page, which also shows what it was sent. */

const WATCH = '/sandbox/watch'
export type SandboxWatch = { isPaired: boolean; hasApp: boolean }

const watch = async () => (await makeNetworkCall<{ data: SandboxWatch }>(get(WATCH))).data.data

export const isWatchPaired: typeof Release.isWatchPaired = async () => (await watch()).isPaired
export const isWatchAppInstalled: typeof Release.isWatchAppInstalled = async () => (await watch()).hasApp

export const subscribeToWatch: typeof Release.subscribeToWatch = (listener) => {
  // Whoever comes back from the bank's page may have chosen another.
  addEventListener('focus', listener)
  return () => void removeEventListener('focus', listener)
}

export const sendToWatch: typeof Release.sendToWatch = async (record) => {
  await makeNetworkCall(post(WATCH, record))
}
