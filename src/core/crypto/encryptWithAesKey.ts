import { cbc } from '@noble/ciphers/aes.js'
import { bytesToHex, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js'
import { toBase64 } from './bytes'
import { encryptForKey } from './publicKey'

/** The older format of a credential: encrypted with a new AES key, which is encrypted with the bank's public key. */
export function encryptWithAesKey(text: string, publicKey: string) {
  if (!publicKey) return { value: '', encAesKey: '' }
  const aesKey = randomBytes(16)
  const iv = utf8ToBytes(publicKey.slice(0, 16))
  return {
    value: toBase64(cbc(aesKey, iv).encrypt(utf8ToBytes(text))),
    encAesKey: encryptForKey(publicKey, utf8ToBytes(bytesToHex(aesKey))),
  }
}
