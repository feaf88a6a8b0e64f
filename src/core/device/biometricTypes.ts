/** The kinds of biometry. Their text keys start with "biometric.<kind>". */
export const BIOMETRIC_TYPES = { TOUCHID: 'TouchID', FACEID: 'FaceID' } as const
export type BiometricType = (typeof BIOMETRIC_TYPES)[keyof typeof BIOMETRIC_TYPES]

export type Biometry = { support: BiometricType | ''; enrolled: boolean; hasHardware: boolean }

/**
 * The result of a biometric prompt. `error` is a code such as "user_cancel", "lockout" or "not_available", or "lost" if
 * the secret is gone.
 */
export type BiometricAnswer = { success: boolean; error?: string; secret?: string }
