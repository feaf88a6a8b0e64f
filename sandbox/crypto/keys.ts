import { constants, createDecipheriv, generateKeyPairSync, privateDecrypt, randomBytes, randomUUID } from 'node:crypto'
import type { DitKeyMaterial } from '@/core/crypto/ditKeys'
import type { PreAuthKeyMaterial } from '@/core/crypto/useKeys'

// One key pair for the lifetime of the process. Only the session and the random number change with each exchange.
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

/** The session and the random number of each exchange, by every id that later requests may use for it. */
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

/** The keys that the app fetches before it sends a password or a PIN. */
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

/** The keys that the app fetches before it sends an account, card or mobile number. */
export function newDitKeys(): Required<DitKeyMaterial> {
  const e2eeSesToken = randomUUID()
  const dpRandomNumber = randomBytes(16).toString('hex')
  exchanges.set(dpRandomNumber, [e2eeSesToken, dpRandomNumber])
  return { e2eeSesToken, dpRandomNumber, dpPublicKey: publicKeyText(), dpPublicKeyIndex: '1' }
}

/**
 * The secrets in a message: one password, an old and a new one, or one number. `exchange` is the id that the request
 * gives for its keys: the challenge token, `e2eeSid` or `dpRandomNumber`. Returns undefined if the message wasn't
 * encrypted with these keys.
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

/** The PIN in a message that contains a PIN block of ISO 9564 format 0. */
export function readPin(exchange: unknown, message: unknown): string | undefined {
  const [block = ''] = readSecrets(exchange, message) ?? []
  const length = Number.parseInt(block[1] ?? '', 16)
  const pin = block.slice(2, 2 + length)
  return block.length === 16 && /^\d{4,12}$/.test(pin) && block === `0${block[1]}${pin}`.padEnd(16, 'f')
    ? pin
    : undefined
}
