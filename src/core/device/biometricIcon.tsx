import { FaceIdIcon, FingerprintIcon } from '@/core/components/icons/drawings'
import { BIOMETRIC_TYPES } from './biometricTypes'

/** The drawing of a kind of biometry. */
export const getBiometricIcon = (support?: string) =>
  support === BIOMETRIC_TYPES.FACEID ? <FaceIdIcon /> : <FingerprintIcon />
