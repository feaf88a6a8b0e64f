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
  // Android phones with both ask for the finger.
  const face = kinds.includes(FACIAL_RECOGNITION) && !(isAndroid && kinds.includes(FINGERPRINT))
  const kind = face ? BIOMETRIC_TYPES.FACEID : BIOMETRIC_TYPES.TOUCHID
  // Android counts a simple face unlock as enrolled, for which the prompt below never comes. An iPhone has none, and
  // tells a lower level while its sensor is locked.
  const enrolled = isKnown && (!isAndroid || level === LocalAuthentication.SecurityLevel.BIOMETRIC_STRONG)
  // A phone that knows the face and has no other sensor can't get a stronger one.
  const canServe = hasHardware && kinds.length > 0 && !(isAndroid && face && isKnown && !enrolled)
  return { hasHardware: canServe, enrolled, support: canServe ? kind : '' }
}

/**
 * The secret lies behind the finger or face: the system asks when it is read, takes only those that the phone knew when it
 * was written, and destroys it once another is added. The phone's passcode never stands for the customer: whoever knows it
 * gets the one-time codes too.
 *
 * Older versions kept it as all other entries are. The service of its own keeps that one from being found, as it would open
 * without a question.
 */
const behindBiometry = () => ({
  ...access,
  keychainService: 'biometrics',
  requireAuthentication: true,
  authenticationPrompt: translate('biometricPrompt.message'),
})

/** What each system says in its own words when it doesn't give the secret. */
const refusals: [said: RegExp, error: string][] = [
  [/Could not decrypt/, 'lost'],
  [/: Lockout/, 'lockout'],
  // The last is Android's, when the app was left.
  [/User canceled|code: 5\)/, 'user_cancel'],
  [/: Timeout/, 'timeout'],
  [/: (Hardware|No hardware|No biometrics)/, 'not_available'],
]
const refusalOf = ({ message }: Error) => refusals.find(([said]) => said.test(message))?.[1] ?? 'authentication_failed'

const authenticateWithoutFallback = (): Promise<BiometricAnswer> =>
  LocalAuthentication.authenticateAsync({
    promptMessage: translate('biometricPrompt.message'),
    cancelLabel: translate('common.cancel'),
    disableDeviceFallback: true,
    fallbackLabel: '',
  })

/** Asks for the customer's finger or face, and keeps the secret behind it. */
export async function keepSecret(secret: string): Promise<BiometricAnswer> {
  // Android asks by itself when an entry is written, an iPhone only when one is written over.
  if (!isAndroid) {
    const answer = await authenticateWithoutFallback()
    if (!answer.success) return answer
    await SecureStore.deleteItemAsync(BIOMETRICS_REGISTRATION_KEY, behindBiometry())
  }
  try {
    await SecureStore.setItemAsync(BIOMETRICS_REGISTRATION_KEY, secret, behindBiometry())
    return { success: true }
  } catch (error) {
    // An Android release has lost the names that the codes of such errors are made of.
    if (!/Could not authenticate/.test((error as Error).message)) throw error
    return { success: false, error: refusalOf(error as Error) }
  }
}

/** Asks for the customer's finger or face, and reads the secret. When it is there no more, nobody is asked. */
export async function readSecret(): Promise<BiometricAnswer> {
  try {
    const secret = await SecureStore.getItemAsync(BIOMETRICS_REGISTRATION_KEY, behindBiometry())
    return secret ? { success: true, secret } : { success: false, error: 'lost' }
  } catch (error) {
    return { success: false, error: refusalOf(error as Error) }
  }
}

export async function forgetSecret() {
  await SecureStore.deleteItemAsync(BIOMETRICS_REGISTRATION_KEY, behindBiometry())
  await SecureStorageUtils.removeKey(BIOMETRICS_REGISTRATION_KEY)
}
