import { cbc } from '@noble/ciphers/aes.js'
import { pbkdf2 } from '@noble/hashes/pbkdf2.js'
import { sha256 } from '@noble/hashes/sha2.js'
import { bytesToHex, hexToBytes, randomBytes, utf8ToBytes } from '@noble/hashes/utils.js'
import { buildConfig } from '@/core/config/buildConfig'
import { fromBase64, toBase64 } from './bytes'

// A screen decrypts while it draws, so the rounds are few. Stored values depend on them: they can't change.
const keyOf = (passPhrase: string, salt: Uint8Array) =>
  pbkdf2(sha256, utf8ToBytes(passPhrase), salt, { c: 100, dkLen: 32 })

/** Protects a text that the phone keeps. The result holds the salt and the IV (32 hexadecimal digits each) in front. */
export function encrypt(text: string, passPhrase = buildConfig.DEFAULT_PASS_PHRASE) {
  const salt = randomBytes(16)
  const iv = randomBytes(16)
  return bytesToHex(salt) + bytesToHex(iv) + toBase64(cbc(keyOf(passPhrase, salt), iv).encrypt(utf8ToBytes(text)))
}

/** Reads what `encrypt` made; throws when the value is damaged or was made with another pass phrase. */
export function decrypt(cipherText: string, passPhrase = buildConfig.DEFAULT_PASS_PHRASE) {
  if (!cipherText) return ''
  const salt = hexToBytes(cipherText.slice(0, 32))
  const iv = hexToBytes(cipherText.slice(32, 64))
  const bytes = cbc(keyOf(passPhrase, salt), iv).decrypt(fromBase64(cipherText.slice(64)))
  return new TextDecoder().decode(bytes)
}
