/*
 * Encrypts with the app's own functions and decrypts with the bank's, to check that both agree on
 * the format of a message. Each test takes new keys and reads the result by an id that came with
 * them.
 */
import { ame2eeaEc } from '@/core/crypto/ame2eeaEc'
import { useDIT } from '@/core/crypto/useDIT'
import { useKeys } from '@/core/crypto/useKeys'
import { newDitKeys, newPreAuthKeys, readPin, readSecrets } from './keys'

// The 500 characters are more than a 2048-bit RSA key can encrypt at once, so they must travel
// under the AES key.
test.each(['Pa55!word', 'كلمة السر', 'x'.repeat(500)])('the bank decrypts the password %#', (password) => {
  const keys = newPreAuthKeys()
  const { encPassword, challengeToken } = useKeys(password, keys)
  expect(readSecrets(challengeToken, encPassword)).toEqual([password])
  expect(readSecrets(keys.e2eeSid, encPassword)).toEqual([password])
})

test('the bank decrypts the old and the new password of a change', () => {
  const { e2eeSid, pubKey, randomNumber, oaepHashAlgo, challengeToken } = newPreAuthKeys()
  const text = ame2eeaEc.encryptChangePinForAM(e2eeSid, pubKey, randomNumber, 'old', 'new', oaepHashAlgo)
  expect(readSecrets(challengeToken, text)).toEqual(['old', 'new'])
})

test.each(['1234', '123456789012'])('the bank decrypts the PIN %s of a PIN block', (pin) => {
  const keys = newPreAuthKeys()
  expect(readPin(keys.e2eeSid, useKeys(pin, keys, true).encPassword)).toBe(pin)
  // Without the third argument the PIN isn't sent as a PIN block, and `readPin` accepts nothing
  // else.
  expect(readPin(keys.e2eeSid, useKeys(pin, keys).encPassword)).toBeUndefined()
})

test('the bank decrypts a sensitive number', () => {
  const keys = newDitKeys()
  const { encValue, dpPublicKeyIndex } = useDIT('AE070331234567890123456', keys)
  expect(readSecrets(keys.dpRandomNumber, encValue)).toEqual(['AE070331234567890123456'])
  expect(dpPublicKeyIndex).toBe(keys.dpPublicKeyIndex)
})

test('the bank refuses a message with another exchange’s keys, a modified one and an unencrypted one', () => {
  const keys = newPreAuthKeys()
  const { encPassword } = useKeys('secret', keys)
  // Swaps one character near the end, within the authentication tag, for one that surely differs.
  const changed = encPassword.slice(0, -6) + (encPassword.at(-6) === 'A' ? 'B' : 'A') + encPassword.slice(-5)
  // The RSA key is the same for all exchanges; decryption fails because the authenticated data
  // names another session and random number.
  expect(readSecrets(newPreAuthKeys().e2eeSid, encPassword)).toBeUndefined()
  expect(readSecrets('unknown', encPassword)).toBeUndefined()
  for (const message of [changed, 'secret', '', undefined, 7])
    expect(readSecrets(keys.e2eeSid, message)).toBeUndefined()
})
