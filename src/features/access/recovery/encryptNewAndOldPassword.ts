import { ame2eeaEc } from '@/core/crypto/ame2eeaEc'
import type { PreAuthData } from '@/core/session/preAuth'

/** Encrypts the new and the old password together, for the bank only. */
export function encryptNewAndOldPassword(newPassword: string, oldPassword: string, keys?: PreAuthData | null) {
  const { challengeToken = '', e2eeSid = '', pubKey = '', randomNumber = '', oaepHashAlgo = '' } = keys ?? {}
  const encPassword = e2eeSid
    ? ame2eeaEc.encryptChangePinForAM(e2eeSid, pubKey, randomNumber, oldPassword, newPassword, oaepHashAlgo)
    : ''
  return { encPassword, challengeToken }
}
