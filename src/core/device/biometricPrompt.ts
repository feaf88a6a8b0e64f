import * as LocalAuthentication from 'expo-local-authentication'
import * as SecureStore from 'expo-secure-store'
import { Platform } from 'react-native'
import { translate } from '@/core/i18n/texts'
import { BIOMETRIC_TYPES, type BiometricAnswer, type Biometry } from './biometricTypes'
import { access, SecureStorageUtils } from './secureStorage'
import { BIOMETRICS_REGISTRATION_KEY } from './storageKeys'

const { FACIAL_RECOGNITION, FINGERPRINT } = LocalAuthentication.AuthenticationType
const isAndroid = Platform.OS === 'android'

export async function readBiometry(): Promise<Biometry> {
  const [hasHardware, isKnown, level, kinds] = await Promise.all([
    LocalAuthentication.hasHardwareAsync(),
    LocalAuthentication.isEnrolledAsync(),
    LocalAuthentication.getEnrolledLevelAsync(),
    LocalAuthentication.supportedAuthenticationTypesAsync(),
  ])
  // Android phones with both use the fingerprint.
  const face = kinds.includes(FACIAL_RECOGNITION) && !(isAndroid && kinds.includes(FINGERPRINT))
  const kind = face ? BIOMETRIC_TYPES.FACEID : BIOMETRIC_TYPES.TOUCHID
  // Android counts a weak face unlock as enrolled, but never shows the prompt below for it. iOS has no weak one, and
  // reports a lower level while its sensor is locked.
  const enrolled = isKnown && (!isAndroid || level === LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG)
  // A phone whose only sensor is a weak face unlock can't enroll anything stronger.
  const canServe = hasHardware && kinds.length > 0 && !(isAndroid && face && isKnown && !enrolled)
  return { hasHardware: canServe, enrolled, support: canServe ? kind : '' }
}

/**
 * Protects the secret with biometrics: the system asks for the finger or face when the secret is read, and deletes it
 * when another one is enrolled. The phone's passcode isn't accepted instead, because anybody who knows it can also read
 * the one-time passwords.
 *
 * Older versions stored the secret like any other entry. The separate `keychainService` keeps that entry from being
 * found, because it could be read without a prompt.
 */
const biometricAccess = () => ({
  ...access,
  keychainService: 'biometrics',
  requireAuthentication: true,
  authenticationPrompt: translate('biometricPrompt.message'),
})

/** The systems' error messages for a failed prompt, and our codes for them. */
const refusals: [pattern: RegExp, error: string][] = [
  [/Could not decrypt/, 'lost'],
  [/: Lockout/, 'lockout'],
  // Code 5 is Android's, when the app was left.
  [/User canceled|code: 5\)/, 'user_cancel'],
  [/: Timeout/, 'timeout'],
  [/: (Hardware|No hardware|No biometrics)/, 'not_available'],
]
const refusalOf = ({ message }: Error) =>
  refusals.find(([pattern]) => pattern.test(message))?.[1] ?? 'authentication_failed'

const authenticateWithoutFallback = (): Promise<BiometricAnswer> =>
  LocalAuthentication.authenticateAsync({
    promptMessage: translate('biometricPrompt.message'),
    cancelLabel: translate('common.cancel'),
    disableDeviceFallback: true,
    fallbackLabel: '',
  })

/** Asks for the customer's finger or face, and stores the secret. */
export async function storeSecret(secret: string): Promise<BiometricAnswer> {
  // Android shows the prompt whenever an entry is written, iOS only when one is overwritten.
  if (!isAndroid) {
    const answer = await authenticateWithoutFallback()
    if (!answer.success) return answer
    await SecureStore.deleteItemAsync(BIOMETRICS_REGISTRATION_KEY, biometricAccess())
  }
  try {
    await SecureStore.setItemAsync(BIOMETRICS_REGISTRATION_KEY, secret, biometricAccess())
    return { success: true }
  } catch (error) {
    // Not the error's code: it is made from a class name, which Android releases don't keep.
    if (!/Could not authenticate/.test((error as Error).message)) throw error
    return { success: false, error: refusalOf(error as Error) }
  }
}

/** Asks for the customer's finger or face, and reads the secret. If the secret is gone, there is no prompt. */
export async function readSecret(): Promise<BiometricAnswer> {
  try {
    const secret = await SecureStore.getItemAsync(BIOMETRICS_REGISTRATION_KEY, biometricAccess())
    return secret ? { success: true, secret } : { success: false, error: 'lost' }
  } catch (error) {
    return { success: false, error: refusalOf(error as Error) }
  }
}

export async function deleteSecret() {
  await SecureStore.deleteItemAsync(BIOMETRICS_REGISTRATION_KEY, biometricAccess())
  await SecureStorageUtils.removeKey(BIOMETRICS_REGISTRATION_KEY)
}
