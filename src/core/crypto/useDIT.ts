import type { DitKeyMaterial } from './ditKeys'
import { encryptDIT } from './encryptDIT'

const options =
  '{"hash": true, "hashAlgo": "SHA-256", "symmetric": true,"symmetricAlgo":"AES","symmetricKeyLength": 256}'

/** Encrypts a sensitive number for one request. Despite its name it isn't a hook: workflows call it. */
export function useDIT(value: string, keys?: DitKeyMaterial | null) {
  const { dpPublicKey = '', dpPublicKeyIndex = '', dpRandomNumber = '', e2eeSesToken = '' } = keys ?? {}
  return {
    encValue: encryptDIT.encrypt(options, dpPublicKey, dpRandomNumber, value, e2eeSesToken),
    dpPublicKey,
    dpPublicKeyIndex,
  }
}
