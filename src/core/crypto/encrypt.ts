import { cbc } from '@noble/ciphers/aes.js'
import { pbkdf2 } from '@noble/hashes/pbkdf2.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, hexToBytes, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js'
import { buildConfig } from '@/core/config/buildConfig'
import { fromBase64, toBase64 } from './bytes'

// Few iterations, because screens decrypt while they render. The number can't change, as stored values depend on it.
const keyOf = (passPhrase: string, salt: Uint8Array) =>
  pbkdf2(sha256, utf8ToBytes(passPhrase), salt, { c: 100, dkLen: 32 })

/** Encrypts a text that the phone stores. The result starts with the salt and the IV (32 hexadecimal digits each). */
export function encrypt(text: string, passPhrase = buildConfig.DEFAULT_PASS_PHRASE) {
  const salt = randomBytes(16)
  const iv = randomBytes(16)
  return bytesToHex(salt) + bytesToHex(iv) + toBase64(cbc(keyOf(passPhrase, salt), iv).encrypt(utf8ToBytes(text)))
}

/** Decrypts a result of `encrypt`. Throws if it is damaged or was encrypted with another pass phrase. */
export function decrypt(cipherText: string, passPhrase = buildConfig.DEFAULT_PASS_PHRASE) {
  if (!cipherText) return ''
  const salt = hexToBytes(cipherText.slice(0, 32))
  const iv = hexToBytes(cipherText.slice(32, 64))
  const bytes = cbc(keyOf(passPhrase, salt), iv).decrypt(fromBase64(cipherText.slice(64)))
  return new TextDecoder().decode(bytes)
}
