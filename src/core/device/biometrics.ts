import { clearBiometric } from '@/core/state/appActions'
import { dispatch } from '@/core/state/store'
import { forgetSecret, keepSecret, readBiometry, readSecret } from './biometricPrompt'
import type { BiometricAnswer, BiometricType } from './biometricTypes'
import { setBiometricInfo } from './deviceActions'
import { SecureStorageUtils } from './secureStorage'
import { BIOMETRICS_KEY } from './storageKeys'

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
    // The secret itself can't be looked for without asking for the customer.
    const [biometry, registered] = await Promise.all([readBiometry(), SecureStorageUtils.keyExist(BIOMETRICS_KEY)])
    return { ...biometry, registered, hasError: false }
  } catch {
    return { hasError: true, support: '', enrolled: false, hasHardware: false, registered: false }
  }
}

let isAsking = false

/** Some phones ask a customer who has pressed twice a second time, who would then also sign in twice. */
async function askOnce(ask: () => Promise<BiometricAnswer>): Promise<BiometricAnswer> {
  if (isAsking) return { success: false, error: 'app_cancel' }
  isAsking = true
  try {
    return await ask()
  } finally {
    isAsking = false
  }
}

/** Asks for the customer's finger or face, and gives the secret that a biometric sign-in proves. Never fails. */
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
 * Asks for the customer's finger or face, and keeps the secret of a new registration. Fails when the phone can't. An
 * earlier registration, perhaps somebody else's, ends with that: until the bank has agreed to the new one, it would show
 * the balances of its customer to whoever was asked now.
 */
export const onDeviceRegistration = (secret: string) =>
  askOnce(async () => {
    const answer = await keepSecret(secret)
    if (answer.success) await endRegistration()
    return answer
  })

/** From now on this phone offers no biometric sign-in. */
export async function clearBiometricRegistrationKey() {
  await forgetSecret()
  await endRegistration()
}
