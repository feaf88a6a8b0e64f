import { gcm } from '@noble/ciphers/aes.js'
import { randomBytes, utf8ToBytes } from '@noble/hashes/utils.js'
import { toBase64 } from './bytes'
import { encryptForKey } from './publicKey'

type Recipient = {
  publicKey: string
  hashName: string
  keyLength?: number
  /** The bank's values for this exchange. The message can't be decrypted in another one. */
  exchange: string[]
}

/**
 * Encrypts texts so that only the bank can read them. The result has three parts in Base64, joined by ".": a new AES
 * key, encrypted with the bank's public key, the nonce, and the JSON list of the texts in AES-GCM with the exchange as
 * associated data.
 */
export function seal(texts: string[], { publicKey, hashName, keyLength = 256, exchange }: Recipient) {
  // Without a key nothing can be encrypted. The bank gets an empty text and refuses it.
  if (!publicKey) return ''
  const key = randomBytes(keyLength / 8)
  const nonce = randomBytes(12)
  const cipher = gcm(key, nonce, utf8ToBytes(JSON.stringify(exchange))).encrypt(utf8ToBytes(JSON.stringify(texts)))
  return [encryptForKey(publicKey, key, hashName), toBase64(nonce), toBase64(cipher)].join('.')
}
