import { defineAction, requestFamily } from '@/core/state/requestState'

/** What the app remembers of the signed-in customer. */
export type SessionInfo = {
  countryCode?: string
  previousLoginDate?: string
  userType?: string
  userSegments?: string
  /** The devices registered for biometric sign-in, by their publish ids. */
  registeredDevices?: string[]
  fullName?: string
  hashedCif?: string
  restrictedActions?: string[]
  tokenExpiresIn?: number
  mobileNumber?: string
  deviceIdRegisteredForPushNotify?: string
  /** The login id, encrypted. */
  identifier?: string
  loginID?: string
  passport?: string
  /** The customer is suspended. */
  notActive?: boolean
  dateOfBirth?: string
}

export const selectSession = defineAction<SessionInfo>('SELECT_SESSION_INFO')
export const clearSession = defineAction('CLEAR_SESSION_INFO')

export const selectAuthCard = defineAction<Record<string, unknown>>('AUTH_CARD_JOURNEY_INFO')
export const clearAuthCard = defineAction('AUTH_CARD_JOURNEY_INFO_CLEAR')

export const signIn = requestFamily<unknown, unknown>('SIGN_IN')
export const {
  request: requestSignIn,
  success: requestSignInSuccess,
  failure: requestSignInFailure,
  clear: requestSignInClear,
} = signIn

export const quickBalance = requestFamily<unknown, unknown>('REQUEST_QUICK_BALANCE_ACCOUNTS', {
  request: 'REQUEST_QUICK_BALANCE_ACCOUNTS',
})
export const {
  request: requestQuickBalanceAccount,
  success: requestQuickBalanceAccountSuccess,
  failure: requestQuickBalanceAccountFailure,
  clear: requestQuickBalanceAccountClear,
} = quickBalance

export const preAuth = requestFamily<unknown, unknown>('PRE_AUTH')
export const {
  request: requestPreAuth,
  success: requestPreAuthSuccess,
  failure: requestPreAuthFailure,
  clear: requestPreAuthClear,
} = preAuth
