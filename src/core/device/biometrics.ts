import { translate } from '@/core/i18n/texts'
import { authenticatePerson, readBiometry } from './biometricPrompt'
import type { BiometricType } from './biometricTypes'
import { SecureStorageUtils } from './secureStorage'
import { BIOMETRICS_KEY, BIOMETRICS_REGISTRATION_KEY } from './storageKeys'

export { BIOMETRICS_KEY }
export { BIOMETRIC_TYPES } from './biometricTypes'

const NOT_READY = 'NOT_READY'
type Unknown = typeof NOT_READY

/** What the phone offers and what this app has set up; every field is "NOT_READY" until it has been asked. */
export type BiometricProfile = {
  hasError: boolean | Unknown
  /** The kind of biometry, or empty when the phone has none. */
  support: BiometricType | '' | Unknown
  enrolled: boolean | Unknown
  hasHardware: boolean | Unknown
  /** Whether this phone is registered for biometric sign-in; its secret stays in the secure storage. */
  registered: boolean | Unknown
}

export const unknownBiometrics: BiometricProfile = {
  hasError: NOT_READY,
  support: NOT_READY,
  enrolled: NOT_READY,
  hasHardware: NOT_READY,
  registered: NOT_READY,
}

/** Never fails: a phone that does not answer counts as one without biometry. */
export async function getBiometricProfile(): Promise<BiometricProfile> {
  try {
    const [biometry, key] = await Promise.all([readBiometry(), getDeviceRegistrationKey()])
    return { ...biometry, registered: Boolean(key), hasError: false }
  } catch {
    return { hasError: true, support: '', enrolled: false, hasHardware: false, registered: false }
  }
}

/** `error` is a word such as "user_cancel", "lockout" or "not_available". */
type BiometricAnswer = { success: boolean; error?: string }

let isAsking = false

/** Some phones ask a customer who has pressed twice a second time, who would then also sign in twice. */
async function askOnce(fallback: string): Promise<BiometricAnswer> {
  if (isAsking) return { success: false, error: 'app_cancel' }
  isAsking = true
  try {
    return await authenticatePerson(fallback)
  } finally {
    isAsking = false
  }
}

/** Asks for the customer's finger or face. Where this is used, whoever isn't recognised may type the password instead. */
export const authenticate = () => askOnce(translate('biometricPrompt.password'))
export const authenticateWithoutFallback = () => askOnce('')

/** Keeps the secret of a registration that the bank has accepted. */
export const onDeviceRegistration = (secret: string) => SecureStorageUtils.setValue(BIOMETRICS_REGISTRATION_KEY, secret)

export const getDeviceRegistrationKey = async () =>
  (await SecureStorageUtils.getValue(BIOMETRICS_REGISTRATION_KEY)) ?? ''

export const clearBiometricRegistrationKey = () => SecureStorageUtils.removeKey(BIOMETRICS_REGISTRATION_KEY)
