/** The purpose of a card or account check. Sent to the bank as `flow`. */
export const CardAuthType = {
  SIGN_UP: 'SIGN_UP',
  RETRIEVE_USERNAME: 'RETRIEVE_USERNAME',
  GENERATE_PASSWORD: 'GENERATE_PASSWORD',
  GENERATE_PASSWORD_CIF_ACCOUNT: 'GENERATE_PASSWORD_CIF_ACCOUNT',
  GENERATE_SIGNUP_PASSWORD_CIF_ACCOUNT: 'GENERATE_SIGNUP_PASSWORD_CIF_ACCOUNT',
  GENERATE_TEMP_USERNAME_PASSWORD: 'GENERATE_TEMP_USERNAME_PASSWORD',
  GENERATE_TEMP_USERNAME_PASSWORD_CIF_ACC: 'GENERATE_TEMP_USERNAME_PASSWORD_CIF_ACC',
} as const
export type CardAuthType = keyof typeof CardAuthType

export const AuthVariant = { SignIn: 'SignIn', SignInBio: 'SignInBio' } as const
export type AuthVariant = keyof typeof AuthVariant

/** The purpose of the biometric setup: sign-in or the wallet. */
export const BIOMETRIC_USAGE_VARIANT = { LOGIN: 'LOGIN', VEVO: 'VEVO' } as const
export type BiometricVariant = keyof typeof BIOMETRIC_USAGE_VARIANT

/** The maximum number of other devices with biometric sign-in. */
export const MAX_DEVICES_ALLOWED = 5

/** The `status` of some successful responses. */
export const API_STATUS_SUCCESS = 'success'
export const API_STATUS_ERROR = 'error'
