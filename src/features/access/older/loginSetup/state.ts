import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineRead } from '@/core/state/defineRequest'
import { type ApiFailure, defineAction, initialRequestState, type RequestState } from '@/core/state/requestState'
import { encryptPassword } from '../../registration/encryptPassword'

/** The older sign-in by mobile number. */

/** The status of a mobile number at the bank. */
export const Status = {
  ACTIVE: 'ACTIVE',
  PRE_ACTIVE: 'PREACTIVE',
  NEED_SIGNUP: 'NEEDSIGNUP',
  NOT_FOUND: 'NOTFOUND',
} as const

export type PhoneCheck = { status?: string }
export type UserCheck = { needsRecreatePW?: boolean; useralias?: string; entitlements?: object }
type PhoneRequest = { number: string }
type UserRequest = { username: string; password: string; needsRecreatePW?: boolean }

/** Encrypts only the password. */
const postEncrypted = async (url: string, { password = '', ...others }: { password?: string }) =>
  post(url, { ...others, ...(await encryptPassword(password)) })

export const authPhone = defineRead<PhoneRequest, PhoneCheck>(
  'AUTH_PHONE',
  (phone) => post(Endpoints.AUTH_PHONE_ENDPOINT, phone),
  { types: { clear: 'CLEAR_AUTH_PHONE' } },
)
export const { clear: clearAuthPhone } = authPhone

export const authUser = defineRead<UserRequest, UserCheck>(
  'AUTH_USER',
  (user) => postEncrypted(Endpoints.AUTH_USER_ENDPOINT, user),
  { types: { clear: 'CLEAR_AUTH_USER' } },
)
export const { clear: clearAuthUser } = authUser
export const authUserSelect = defineAction<object>('AUTH_USER_SELECT')

type LoginSetupState = {
  auth: { phone: RequestState<PhoneCheck>; user: RequestState<UserCheck>; userData?: object }
}

export const initData = initialRequestState
const initialLoginSetup: LoginSetupState = { auth: { phone: initData, user: initData } }

export function loginSetupReducer(state = initialLoginSetup, action: UnknownAction): LoginSetupState {
  const { auth } = state
  if (authUserSelect.match(action)) return { auth: { phone: auth.phone, user: initData, userData: action.payload } }
  const [phone, user] = [authPhone.reducer(auth.phone, action), authUser.reducer(auth.user, action)]
  return phone === auth.phone && user === auth.user ? state : { auth: { phone, user } }
}

/** The response of the older sign-in. Only the entitlement is stored. */
export type OlderSignIn = { entitlement?: Record<string, unknown> }

const olderSignIn = defineRead<{ password?: string; [field: string]: unknown }, OlderSignIn>('SIGNIN', (user) =>
  postEncrypted(Endpoints.SIGNIN_API_ENDPOINT, user),
)
export const { request: signIn, success: signInSuccess, failure: signInFailure } = olderSignIn

type UserState = { isLoading: boolean; entitlement: Record<string, unknown>; error?: ApiFailure }

const initialUser: UserState = { isLoading: false, entitlement: {} }

export function userReducer(state = initialUser, action: UnknownAction): UserState {
  if (signIn.match(action)) return { ...state, isLoading: true }
  if (signInSuccess.match(action)) return { ...state, isLoading: false, entitlement: action.payload?.entitlement ?? {} }
  return signInFailure.match(action) ? { ...state, isLoading: false, error: action.payload } : state
}
