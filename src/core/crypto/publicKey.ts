import { hexToBytes, randomBytes } from '@noble/hashes/utils.js'
import type { jsbn, md, pki } from 'node-forge'
import forge from 'node-forge/lib/forge'
import 'node-forge/lib/rsa'
import 'node-forge/lib/sha256'
import { toBase64 } from './bytes'

const hashes: Record<string, () => md.MessageDigest> = {
  'SHA-1': () => forge.md.sha1.create(),
  'SHA-256': () => forge.md.sha256.create(),
}

const native = (number: jsbn.BigInteger) => BigInt(`0x${number.toString(16)}`)

/** Much faster than the library's own function, which takes a phone a tenth of a second. */
function power(base: bigint, exponent: bigint, modulus: bigint) {
  let result = 1n
  for (const digit of exponent.toString(2)) {
    result = (result * result) % modulus
    if (digit === '1') result = (result * base) % modulus
  }
  return result
}

/**
 * Encrypts a few bytes with RSA and OAEP padding. The result is in Base64. The public key is a SubjectPublicKeyInfo in
 * Base64, with or without its PEM header and footer.
 */
export function encryptForKey(publicKey: string, bytes: Uint8Array, hashName = 'SHA-256') {
  const hash = hashes[hashName]?.()
  if (!hash) throw new Error(`The bank asked for an unknown hash: ${hashName}`)
  const der = forge.util.decode64(publicKey.replace(/-----[^-]+-----|\s/g, ''))
  const key = forge.pki.publicKeyFromAsn1(forge.asn1.fromDer(der)) as pki.rsa.PublicKey
  const seed = String.fromCharCode(...randomBytes(hash.digestLength))
  const padded = forge.pkcs1.encode_rsa_oaep(key, String.fromCharCode(...bytes), { md: hash, seed })
  const cipher = power(BigInt(`0x${forge.util.bytesToHex(padded)}`), native(key.e), native(key.n))
  return toBase64(hexToBytes(cipher.toString(16).padStart(padded.length * 2, '0')))
}
