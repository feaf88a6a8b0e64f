import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { defineAction } from '@/core/state/requestState'
import { readState } from '@/core/state/store'
import type { AccountRecord } from '@/core/utils/products'
import type { FactorType, PreAuthData } from './preAuth'

/** The stored data of the signed-in customer. */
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

/** By user name and password, or by the secret of a phone that is registered for biometric sign-in. */
export type SignInRequest =
  | { loginId: string; password: string }
  | { deviceId: string; secret: string; authType: 'BIO'; ent: { enabled: boolean } }

export type SignInResponse = SessionInfo & {
  authenticated?: boolean
  /** The bank has issued the user name and password, and the customer must first choose others. */
  temporaryCredentials?: boolean
  /** Whether the customer has accepted the current terms of the app and of biometric sign-in. */
  custtnc?: { error?: unknown; tncChanged?: boolean; tncAlreadyAccepted?: boolean }
  custbio?: { error?: unknown; tncChanged?: boolean }
}

export const requestSignInClear = defineAction('SIGN_IN_CLEAR')

type QuickBalance = { data?: { accounts?: AccountRecord[] } }

/** The payload is the id of the device. */
export const quickBalance = defineRead<string, QuickBalance>(
  'REQUEST_QUICK_BALANCE_ACCOUNTS',
  (deviceId) => ({
    ...post(Endpoints.QUICK_BALANACE, { deviceId }),
    // The response may open a session, which nobody would end after the sheet was closed.
    hasEnded: (): boolean => !readState().app?.setup.quickBalance,
  }),
  { types: { request: 'REQUEST_QUICK_BALANCE_ACCOUNTS' }, whole: true, handleInlineError: true },
)
export const { request: requestQuickBalanceAccount, clear: requestQuickBalanceAccountClear } = quickBalance

export const preAuthRequest = ({ type }: { type: FactorType }) =>
  get(fillPath(Endpoints.PRE_AUTH_ENDPOINT, { factorAuthType: type }))

export const preAuth = defineRead<{ type: FactorType }, PreAuthData>('PRE_AUTH', preAuthRequest, { needsData: true })
export const { clear: requestPreAuthClear } = preAuth
