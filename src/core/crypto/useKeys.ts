import { ame2eeaEc } from './ame2eeaEc'
import { encryptWithAesKey } from './encryptWithAesKey'

/** The keys that the bank issues for a request with a password or a PIN. */
export type PreAuthKeyMaterial = Partial<
  Record<'challengeToken' | 'e2eeSid' | 'legacyEncKey' | 'pubKey' | 'randomNumber' | 'oaepHashAlgo', string>
>

/**
 * Encrypts a password or PIN for one request. Despite its name it isn't a hook: workflows call it. Import this file
 * lazily, so that its cryptography isn't loaded at the app's start.
 */
export function useKeys(secret: string, keys?: PreAuthKeyMaterial | null, isIso0 = false) {
  const {
    challengeToken = '',
    e2eeSid = '',
    legacyEncKey = '',
    pubKey = '',
    randomNumber = '',
    oaepHashAlgo = '',
  } = keys ?? {}
  const format = isIso0 ? (['ISO-0'] as const) : ([] as const)
  const { value: encPasswordLegacy, encAesKey } = encryptWithAesKey(secret, legacyEncKey)
  return {
    encPassword: e2eeSid
      ? ame2eeaEc.encryptPinForAM(e2eeSid, pubKey, randomNumber, secret, oaepHashAlgo, ...format)
      : '',
    encPasswordLegacy,
    encAesKey,
    challengeToken,
  }
}
