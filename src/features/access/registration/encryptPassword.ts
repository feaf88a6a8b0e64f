import { fetchPreAuth } from '@/core/session/preAuth'

export const noKeys = () => new Error('The bank has sent no keys.')

/** Encrypts a password or PIN with keys that are fetched for this request only. */
export async function encryptPassword(password: string, type: '1FA' | 'BIO' = '1FA') {
  const { data: keys } = await fetchPreAuth({ payload: { type } })
  const { useKeys: encrypt } = await import('@/core/crypto/useKeys')
  const { encPassword, challengeToken } = encrypt(password, keys?.data)
  // Without the bank's keys nothing may be sent.
  if (!encPassword) throw noKeys()
  return { encPassword, challengeToken }
}
