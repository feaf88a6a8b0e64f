import { ame2eeaEc } from './ame2eeaEc'
import { encryptWithAesKey } from './encryptWithAesKey'

/** What the bank hands out before a request that carries a password or a PIN. */
export type PreAuthKeyMaterial = Partial<
  Record<'challengeToken' | 'e2eeSid' | 'legacyEncKey' | 'pubKey' | 'randomNumber' | 'oaepHashAlgo', string>
>

/**
 * Encrypts a password or PIN for one request. No hook, for all its name: workflows call it. They load this file when
 * they need it, as its cryptography is not for the start of the app.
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
