import { fetchPreAuth } from '@/core/session/preAuth'

/** A password as it leaves the app: encrypted with keys that are fetched for this one request. */
export async function encryptPassword(password: string) {
  const { data: keys } = await fetchPreAuth({ payload: { type: '1FA' } })
  const { useKeys } = await import('@/core/crypto/useKeys')
  const { encPassword, challengeToken } = useKeys(password, keys?.data)
  // Without the bank's keys there is nothing that may be sent.
  if (!encPassword) throw new Error('The bank has sent no keys.')
  return { encPassword, challengeToken }
}
