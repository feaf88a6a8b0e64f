import { FaceIdIcon, FingerprintIcon } from '@/core/components/icons/drawings'
import { BIOMETRIC_TYPES } from './biometricTypes'

const icons: Record<string, typeof FaceIdIcon | undefined> = {
  [BIOMETRIC_TYPES.FACEID]: FaceIdIcon,
  [BIOMETRIC_TYPES.TOUCHID]: FingerprintIcon,
}

/** The icon of a kind of biometry. Undefined for a phone without any. */
export const getBiometricIcon = (kind: string) => icons[kind]
