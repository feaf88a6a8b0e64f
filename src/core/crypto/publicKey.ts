import { randomBytes } from '@noble/hashes/utils.js'
import type { md, pki } from 'node-forge'
import forge from 'node-forge/lib/forge'
import 'node-forge/lib/rsa'
import 'node-forge/lib/sha256'
import { toBase64 } from './bytes'

const hashes: Record<string, () => md.MessageDigest> = {
  'SHA-1': () => forge.md.sha1.create(),
  'SHA-256': () => forge.md.sha256.create(),
}

/**
 * Encrypts a few bytes so that only the owner of the key can read them: RSA with OAEP padding, in Base64. The key is a
 * public key as banks hand them out (SubjectPublicKeyInfo in Base64, with or without its PEM frame).
 */
export function encryptForKey(publicKey: string, bytes: Uint8Array, hashName = 'SHA-256') {
  const hash = hashes[hashName]?.()
  if (!hash) throw new Error(`The bank asked for an unknown hash: ${hashName}`)
  const der = forge.util.decode64(publicKey.replace(/-----[^-]+-----|\s/g, ''))
  const key = forge.pki.publicKeyFromAsn1(forge.asn1.fromDer(der)) as pki.rsa.PublicKey
  const seed = String.fromCharCode(...randomBytes(hash.digestLength))
  const cipher = key.encrypt(String.fromCharCode(...bytes), 'RSA-OAEP', { md: hash, seed })
  return toBase64(Uint8Array.from(cipher, (character: string) => character.charCodeAt(0)))
}
