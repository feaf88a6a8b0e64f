import { fetchPreAuth, type PreAuthData } from '@/core/session/preAuth'

/** In milliseconds. The bank drops unused keys, but not as early as this. */
const LIFETIME = 60_000

let prepared: { keys: Promise<PreAuthData>; at: number } | undefined

const fetchKeys = async () => (await fetchPreAuth({ payload: { type: '1FA' } })).data.data

/** Fetches the keys for a sign-in while the customer types, so that the sign-in doesn't wait for them. */
export function prepareSignInKeys() {
  if (prepared && Date.now() - prepared.at < LIFETIME) return
  const keys = fetchKeys()
  prepared = { keys, at: Date.now() }
  // The sign-in retries, and shows the error if that fails, too.
  keys.catch(() => {
    prepared = undefined
  })
}

/** Returns the keys for one sign-in. Each set is used only once. */
export function takeSignInKeys(): Promise<PreAuthData> {
  const ready = prepared
  prepared = undefined
  return ready && Date.now() - ready.at < LIFETIME ? ready.keys.catch(fetchKeys) : fetchKeys()
}
