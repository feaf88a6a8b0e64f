/** What a customer proves with a card or an account for. The bank gets the value as `flow`. */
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

/** What biometrics are set up for: signing in, or the wallet. */
export const BIOMETRIC_USAGE_VARIANT = { LOGIN: 'LOGIN', VEVO: 'VEVO' } as const
export type BiometricVariant = keyof typeof BIOMETRIC_USAGE_VARIANT

/** So many other phones and tablets may sign a customer in by biometrics. */
export const MAX_DEVICES_ALLOWED = 5

/** How some answers of the bank say that they went well or not. */
export const API_STATUS_SUCCESS = 'success'
export const API_STATUS_ERROR = 'error'
