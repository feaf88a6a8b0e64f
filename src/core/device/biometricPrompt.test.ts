import { authenticateAsync } from 'expo-local-authentication'
import { readBiometry } from './biometricPrompt'
import { authenticate, authenticateWithoutFallback } from './biometrics'

type Phone = { kinds?: number[]; level?: number; isKnown?: boolean }
let phone: Phone = {}
jest.mock('./secureStorage', () => ({}))
jest.mock('react-native', () => ({ Platform: { OS: 'android', Version: 36 } }))
jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 },
  SecurityLevel: { BIOMETRIC_STRONG: 3 },
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => phone.isKnown ?? true,
  getEnrolledLevelAsync: async () => phone.level,
  supportedAuthenticationTypesAsync: async () => phone.kinds,
  authenticateAsync: jest.fn(async () => ({ success: false, error: 'lockout' })),
}))

test.each<[string, Phone, { support: string; enrolled: boolean }]>([
  ['a simple face unlock alone', { kinds: [2], level: 2 }, { support: '', enrolled: false }],
  ['a simple face unlock beside a finger', { kinds: [1, 2], level: 2 }, { support: 'TouchID', enrolled: false }],
  ['a strong face unlock', { kinds: [2], level: 3 }, { support: 'FaceID', enrolled: true }],
  ['a face that is still unknown', { kinds: [2], level: 1, isKnown: false }, { support: 'FaceID', enrolled: false }],
])('an Android phone with %s', async (_case, given, expected) => {
  phone = given
  expect(await readBiometry()).toMatchObject(expected)
})

test("the phone's passcode never opens the bank", async () => {
  for (const ask of [authenticate, authenticateWithoutFallback])
    expect(await ask()).toEqual({ success: false, error: 'lockout' })
  expect(jest.mocked(authenticateAsync).mock.calls).toEqual([
    [expect.objectContaining({ disableDeviceFallback: true, fallbackLabel: 'biometricPrompt.password' })],
    [expect.objectContaining({ disableDeviceFallback: true, fallbackLabel: '' })],
  ])
})
