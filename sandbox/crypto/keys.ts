import { constants, createDecipheriv, generateKeyPairSync, privateDecrypt, randomBytes, randomUUID } from 'node:crypto'
import type { DitKeyMaterial } from '@/core/crypto/ditKeys'
import type { PreAuthKeyMaterial } from '@/core/crypto/useKeys'

// One pair for the life of the process; what changes with each exchange is its session and random number.
let pair: { publicKey: string; privateKey: string } | undefined

function keyPair() {
  pair ??= generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  })
  return pair
}
const publicKeyText = () => keyPair().publicKey.replace(/-----[^-]+-----|\s/g, '')

/** The session and random number of each exchange, by every name that a later request may call it. */
const exchanges = new Map<string, string[]>()

function open(exchange: string[], message: string): string[] {
  const [wrappedKey = '', nonce = '', cipher = ''] = message.split('.')
  const key = privateDecrypt(
    { key: keyPair().privateKey, padding: constants.RSA_PKCS1_OAEP_PADDING, oaepHash: 'sha256' },
    Buffer.from(wrappedKey, 'base64'),
  )
  const sealed = Buffer.from(cipher, 'base64')
  const decipher = createDecipheriv('aes-256-gcm', key, Buffer.from(nonce, 'base64'), { authTagLength: 16 })
  decipher.setAAD(Buffer.from(JSON.stringify(exchange)))
  decipher.setAuthTag(sealed.subarray(-16))
  return JSON.parse(Buffer.concat([decipher.update(sealed.subarray(0, -16)), decipher.final()]).toString())
}

/** The keys that the app gets before it sends a password or a PIN. */
export function newPreAuthKeys(): Required<PreAuthKeyMaterial> {
  const challengeToken = randomUUID()
  const e2eeSid = randomUUID()
  const randomNumber = randomBytes(16).toString('hex')
  exchanges.set(challengeToken, [e2eeSid, randomNumber]).set(e2eeSid, [e2eeSid, randomNumber])
  return {
    challengeToken,
    e2eeSid,
    randomNumber,
    pubKey: publicKeyText(),
    oaepHashAlgo: 'SHA-256',
    legacyEncKey: publicKeyText(),
  }
}

/** The keys that the app gets before it sends an account, card or mobile number. */
export function newDitKeys(): Required<DitKeyMaterial> {
  const e2eeSesToken = randomUUID()
  const dpRandomNumber = randomBytes(16).toString('hex')
  exchanges.set(dpRandomNumber, [e2eeSesToken, dpRandomNumber])
  return { e2eeSesToken, dpRandomNumber, dpPublicKey: publicKeyText(), dpPublicKeyIndex: '1' }
}

/**
 * The secrets of a message: one password, an old and a new one, or one number. `exchange` is what the request names its
 * keys by: the challenge token, `e2eeSid` or `dpRandomNumber`. Undefined when the message wasn't made with these keys.
 */
export function readSecrets(exchange: unknown, message: unknown): string[] | undefined {
  const known = exchanges.get(String(exchange))
  if (!known || typeof message !== 'string') return undefined
  try {
    return open(known, message)
  } catch {
    return undefined
  }
}

/** The PIN of a message that holds a PIN block of ISO 9564 format 0. */
export function readPin(exchange: unknown, message: unknown): string | undefined {
  const [block = ''] = readSecrets(exchange, message) ?? []
  const length = Number.parseInt(block[1] ?? '', 16)
  const pin = block.slice(2, 2 + length)
  return block.length === 16 && /^\d{4,12}$/.test(pin) && block === `0${block[1]}${pin}`.padEnd(16, 'f')
    ? pin
    : undefined
}
