import { createDecipheriv, generateKeyPairSync, privateDecrypt } from 'node:crypto'
import { decrypt, encrypt } from './encrypt'
import { encryptWithAesKey } from './encryptWithAesKey'
import { useDIT } from './useDIT'
import { useKeys } from './useKeys'

test.each([
  ['', 88],
  ['fifteen letters', 88],
  ['sixteen letters!', 108],
  ['اسم المستخدم', 108],
])('"%s" is decrypted again, and takes %i characters', (text, length) => {
  const value = encrypt(text)
  expect(value).toHaveLength(length)
  expect(value).toMatch(/^[0-9a-f]{64}/)
  expect(decrypt(value)).toBe(text)
  expect(encrypt(text)).not.toBe(value)
})

test('decrypts a value from an earlier version of the app', () => {
  const stored = '000102030405060708090a0b0c0d0e0f101112131415161718191a1b1c1d1e1fXGIVE1CiL5hBH6wO/vT4TA=='
  expect(decrypt(stored, 'a pass phrase')).toBe('remembered user')
})

test('an empty value stays empty, and another pass phrase doesn’t decrypt the text', () => {
  expect(decrypt('')).toBe('')
  const value = encrypt('remembered user')
  const readWith = (passPhrase: string) => {
    try {
      return decrypt(value, passPhrase)
    } catch {
      return undefined
    }
  }
  expect(readWith('another')).not.toBe('remembered user')
})

test('the private key decrypts the older format of a credential', () => {
  const { publicKey, privateKey } = generateKeyPairSync('rsa', {
    modulusLength: 2048,
    publicKeyEncoding: { type: 'spki', format: 'pem' },
    privateKeyEncoding: { type: 'pkcs8', format: 'pem' },
  })
  const { value, encAesKey } = encryptWithAesKey('Pa55!word', publicKey)
  const key = privateDecrypt({ key: privateKey, oaepHash: 'sha256' }, Buffer.from(encAesKey, 'base64')).toString()
  const decipher = createDecipheriv('aes-128-cbc', Buffer.from(key, 'hex'), Buffer.from(publicKey.slice(0, 16)))
  expect(decipher.update(value, 'base64', 'utf8') + decipher.final('utf8')).toBe('Pa55!word')
  expect(encryptWithAesKey('Pa55!word', publicKey).value).not.toBe(value)
})

test('without the bank’s keys the result is empty', () => {
  const nothing = { encPassword: '', encPasswordLegacy: '', encAesKey: '' }
  expect(useKeys('secret')).toEqual({ ...nothing, challengeToken: '' })
  expect(useKeys('secret', { challengeToken: 'token', pubKey: 'key' })).toEqual({ ...nothing, challengeToken: 'token' })
  expect(useDIT('secret')).toEqual({ encValue: '', dpPublicKey: '', dpPublicKeyIndex: '' })
})
