import { clearBiometric } from '@/core/state/appActions'
import { dispatch } from '@/core/state/store'
import { deleteSecret, storeSecret, readBiometry, readSecret } from './biometricPrompt'
import type { BiometricAnswer, BiometricType } from './biometricTypes'
import { setBiometricInfo } from './deviceActions'
import { SecureStorageUtils } from './secureStorage'
import { BIOMETRICS_KEY } from './storageKeys'

export { BIOMETRICS_KEY }
export { BIOMETRIC_TYPES } from './biometricTypes'

const NOT_READY = 'NOT_READY'
type Unknown = typeof NOT_READY

/** The phone's biometrics and this app's registration. Every field is "NOT_READY" until it is loaded. */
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

/** Never throws. After an error the phone counts as one without biometrics. */
export async function getBiometricProfile(): Promise<BiometricProfile> {
  try {
    // Not the secret itself, because reading it opens the prompt.
    const [biometry, registered] = await Promise.all([readBiometry(), SecureStorageUtils.keyExist(BIOMETRICS_KEY)])
    return { ...biometry, registered, hasError: false }
  } catch {
    return { hasError: true, support: '', enrolled: false, hasHardware: false, registered: false }
  }
}

let isPromptOpen = false

/** On some phones a double press would open a second prompt, and sign the customer in twice. */
async function askOnce(showPrompt: () => Promise<BiometricAnswer>): Promise<BiometricAnswer> {
  if (isPromptOpen) return { success: false, error: 'app_cancel' }
  isPromptOpen = true
  try {
    return await showPrompt()
  } finally {
    isPromptOpen = false
  }
}

/** Asks for the customer's finger or face, and returns the secret for a biometric sign-in. Never throws. */
export const authenticate = () =>
  askOnce(async () => {
    const answer = await readSecret()
    if (answer.error === 'lost') await clearBiometricRegistrationKey().catch(() => undefined)
    return answer
  })

async function endRegistration() {
  await SecureStorageUtils.removeKey(BIOMETRICS_KEY)
  dispatch(clearBiometric())
  dispatch(setBiometricInfo({ registered: false }))
}

/**
 * Asks for the customer's finger or face, and stores the secret of a new registration. Throws if the phone can't. This
 * ends any earlier registration, which may be another customer's: until the bank has accepted the new one, the phone
 * would show that customer's balances.
 */
export const onDeviceRegistration = (secret: string) =>
  askOnce(async () => {
    const answer = await storeSecret(secret)
    if (answer.success) await endRegistration()
    return answer
  })

/** Removes the biometric sign-in from this phone. */
export async function clearBiometricRegistrationKey() {
  await deleteSecret()
  await endRegistration()
}
