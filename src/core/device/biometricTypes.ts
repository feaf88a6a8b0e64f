/** The kinds of biometry; their texts stand under "biometric.<kind>". */
export const BIOMETRIC_TYPES = { TOUCHID: 'TouchID', FACEID: 'FaceID' } as const
export type BiometricType = (typeof BIOMETRIC_TYPES)[keyof typeof BIOMETRIC_TYPES]

export type Biometry = { support: BiometricType | ''; enrolled: boolean; hasHardware: boolean }
