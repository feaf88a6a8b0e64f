/** The kinds of biometry; their texts stand under "biometric.<kind>". */
export const BIOMETRIC_TYPES = { TOUCHID: 'TouchID', FACEID: 'FaceID' } as const
export type BiometricType = (typeof BIOMETRIC_TYPES)[keyof typeof BIOMETRIC_TYPES]

export type Biometry = { support: BiometricType | ''; enrolled: boolean; hasHardware: boolean }

/**
 * What came of asking for the customer's finger or face. `error` is a word such as "user_cancel", "lockout" or
 * "not_available"; "lost" says that the secret is there no more.
 */
export type BiometricAnswer = { success: boolean; error?: string; secret?: string }
