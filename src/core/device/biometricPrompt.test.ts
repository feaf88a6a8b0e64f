type Phone = { OS: string; kinds: number[]; level: number; isKnown: boolean }
const phone: Phone = { OS: 'android', kinds: [1], level: 3, isKnown: true }

type Options = { keychainService?: string; requireAuthentication?: boolean }
/** The phone's secure storage: entries by service and key, and whether biometrics protect them. */
const entries = new Map<string, { value: string; isLocked: boolean }>()
const nameOf = (key: string, { keychainService = '' }: Options) => `${keychainService}:${key}`
const ask = jest.fn()

jest.mock('react-native', () => ({
  Platform: {
    get OS() {
      return phone.OS
    },
  },
}))
jest.mock('expo-local-authentication', () => ({
  AuthenticationType: { FINGERPRINT: 1, FACIAL_RECOGNITION: 2 },
  SecurityLevel: { BIOMETRIC_STRONG: 3 },
  hasHardwareAsync: async () => true,
  isEnrolledAsync: async () => phone.isKnown,
  getEnrolledLevelAsync: async () => phone.level,
  supportedAuthenticationTypesAsync: async () => phone.kinds,
  authenticateAsync: async (options: object) => {
    ask(options)
    return { success: true }
  },
}))
jest.mock('expo-secure-store', () => ({
  setItemAsync: async (key: string, value: string, options: Options) => {
    const name = nameOf(key, options)
    const isLocked = options.requireAuthentication === true
    if (isLocked && (phone.OS === 'android' || entries.has(name))) ask()
    entries.set(name, { value, isLocked })
  },
  getItemAsync: async (key: string, options: Options) => {
    const entry = entries.get(nameOf(key, options))
    if (entry?.isLocked) ask()
    return entry?.value ?? null
  },
  deleteItemAsync: async (key: string, options: Options) => void entries.delete(nameOf(key, options)),
}))

/** Loads the modules on the given phone. */
function start(given: Partial<Phone>) {
  Object.assign(phone, { OS: 'android', kinds: [1], level: 3, isKnown: true, ...given })
  jest.resetModules()
  return {
    ...(require('./biometricPrompt') as typeof import('./biometricPrompt')),
    ...(require('./biometrics') as typeof import('./biometrics')),
  }
}

beforeEach(() => {
  entries.clear()
  ask.mockReset()
})

test.each<[string, Partial<Phone>, { support: string; enrolled: boolean }]>([
  ['a simple face unlock alone', { kinds: [2], level: 2 }, { support: '', enrolled: false }],
  ['a simple face unlock beside a finger', { kinds: [1, 2], level: 2 }, { support: 'TouchID', enrolled: false }],
  ['a strong face unlock', { kinds: [2], level: 3 }, { support: 'FaceID', enrolled: true }],
  ['no face enrolled', { kinds: [2], level: 1, isKnown: false }, { support: 'FaceID', enrolled: false }],
])('an Android phone with %s', async (_case, given, expected) => {
  expect(await start(given).readBiometry()).toMatchObject(expected)
})

test.each(['android', 'ios'])(
  '%s asks once to set up the login, also over an earlier one, and once to log in',
  async (OS) => {
    const { onDeviceRegistration, authenticate } = start({ OS })
    for (const secret of ['first', 'second']) {
      ask.mockClear()
      expect(await onDeviceRegistration(secret)).toMatchObject({ success: true })
      expect(ask).toHaveBeenCalledTimes(1)
    }
    expect(await authenticate()).toEqual({ success: true, secret: 'second' })
    expect(ask).toHaveBeenCalledTimes(2)
  },
)

test('on Android a registration survives a cancelled new one, and ends before the new one is sent to the bank', async () => {
  const { onDeviceRegistration, authenticate, getBiometricProfile } = start({})
  await onDeviceRegistration('first')
  entries.set(':biometricsEnabled', { value: 'TouchID', isLocked: false })
  ask.mockImplementationOnce(() => {
    throw new Error('Could not authenticate the user: User canceled the authentication. Cancel')
  })
  expect(await onDeviceRegistration('second')).toEqual({ success: false, error: 'user_cancel' })
  expect(await authenticate()).toEqual({ success: true, secret: 'first' })
  expect(await getBiometricProfile()).toMatchObject({ registered: true })
  await onDeviceRegistration('second')
  expect(await getBiometricProfile()).toMatchObject({ registered: false })
})

test('an older version’s registration, whose secret could be read without a prompt, is removed', async () => {
  const { authenticate, getBiometricProfile } = start({})
  entries
    .set(':bioReg', { value: 'secret', isLocked: false })
    .set(':biometricsEnabled', { value: 'x', isLocked: false })
  expect(await getBiometricProfile()).toMatchObject({ registered: true })
  expect(await authenticate()).toEqual({ success: false, error: 'lost' })
  expect(await getBiometricProfile()).toMatchObject({ registered: false })
  expect(entries.size).toBe(0)
})

test.each([
  ['Could not authenticate the user: User canceled the authentication. إلغاء', 'user_cancel'],
  ['Could not authenticate the user: Unknown error (code: 5). Fingerprint operation canceled.', 'user_cancel'],
  ['Could not authenticate the user: Lockout permanent. Too many attempts.', 'lockout'],
  ['Could not authenticate the user: No biometrics are currently enrolled', 'not_available'],
  ["Could not decrypt the value for key 'bioReg' under keychain 'biometrics'.", 'lost'],
  ['User canceled the operation.', 'user_cancel'],
  ['Authentication failed. Provided passphrase/PIN is incorrect or there is no …', 'authentication_failed'],
])('the system error “%s” gives %s', async (message, error) => {
  const { onDeviceRegistration, authenticate } = start({})
  await onDeviceRegistration('secret')
  ask.mockImplementation(() => {
    throw new Error(
      `Call to function 'ExpoSecureStore.getValueWithKeyAsync' has been rejected.\n→ Caused by: ${message}`,
    )
  })
  expect(await authenticate()).toEqual({ success: false, error })
})
