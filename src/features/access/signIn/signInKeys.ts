import { fetchPreAuth, type PreAuthData } from '@/core/session/preAuth'

/** The bank drops keys that nobody uses; younger ones are surely good. */
const LIFETIME = 60_000

let prepared: { keys: Promise<PreAuthData>; at: number } | undefined

const fetchKeys = async () => (await fetchPreAuth({ payload: { type: '1FA' } })).data.data

/** Fetches the keys for a sign-in while the customer still types, so that the sign-in itself doesn't wait for them. */
export function prepareSignInKeys() {
  if (prepared && Date.now() - prepared.at < LIFETIME) return
  const keys = fetchKeys()
  prepared = { keys, at: Date.now() }
  // The sign-in asks again and tells the customer if that fails too.
  keys.catch(() => {
    prepared = undefined
  })
}

/** The keys for one sign-in; each set is used once. */
export function takeSignInKeys(): Promise<PreAuthData> {
  const ready = prepared
  prepared = undefined
  return ready && Date.now() - ready.at < LIFETIME ? ready.keys.catch(fetchKeys) : fetchKeys()
}
