import * as LocalAuthentication from 'expo-local-authentication'
import { Platform } from 'react-native'
import { translate } from '@/core/i18n/texts'
import { BIOMETRIC_TYPES, type Biometry } from './biometricTypes'

const { FACIAL_RECOGNITION, FINGERPRINT } = LocalAuthentication.AuthenticationType

export async function readBiometry(): Promise<Biometry> {
  const [hasHardware, enrolled, kinds] = await Promise.all([
    LocalAuthentication.hasHardwareAsync(),
    LocalAuthentication.isEnrolledAsync(),
    LocalAuthentication.supportedAuthenticationTypesAsync(),
  ])
  // Android phones with both ask for the finger.
  const face = kinds.includes(FACIAL_RECOGNITION) && !(Platform.OS === 'android' && kinds.includes(FINGERPRINT))
  const kind = face ? BIOMETRIC_TYPES.FACEID : BIOMETRIC_TYPES.TOUCHID
  return { hasHardware, enrolled, support: hasHardware && kinds.length > 0 ? kind : '' }
}

/** Android 9 and 10 ask for a strong sensor or for the passcode; a prompt for either would end the app. */
const asksForEither = Platform.OS !== 'android' || ![28, 29].includes(Number(Platform.Version))

export async function authenticatePerson({ passcodeAllowed }: { passcodeAllowed: boolean }) {
  const answer = await LocalAuthentication.authenticateAsync({
    promptMessage: translate('biometricPrompt.message'),
    cancelLabel: translate('biometricPrompt.cancel'),
    disableDeviceFallback: !passcodeAllowed || !asksForEither,
    // Only sensors that the platform calls strong may stand for the customer.
    biometricsSecurityLevel: 'strong',
  })
  return answer.success ? { success: true } : { success: false, error: answer.error }
}
