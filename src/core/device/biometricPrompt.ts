import * as LocalAuthentication from 'expo-local-authentication'
import { Platform } from 'react-native'
import { translate } from '@/core/i18n/texts'
import { BIOMETRIC_TYPES, type Biometry } from './biometricTypes'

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
 * The phone's passcode never stands for the customer: whoever knows it gets the one-time codes too. An iPhone that doesn't
 * recognise somebody offers `fallback`, whose press is the error "user_fallback"; without a text it offers nothing.
 */
export async function authenticatePerson(fallback: string) {
  const answer = await LocalAuthentication.authenticateAsync({
    promptMessage: translate('biometricPrompt.message'),
    cancelLabel: translate('common.cancel'),
    disableDeviceFallback: true,
    fallbackLabel: fallback,
    // Only sensors that the platform calls strong may stand for the customer.
    biometricsSecurityLevel: 'strong',
  })
  return answer.success ? { success: true } : { success: false, error: answer.error }
}
