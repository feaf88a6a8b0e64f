import type { UnknownAction } from 'redux'
import { type ApiFailure, initialRequestState, type RequestState } from '@/core/state/requestState'

/** The older way to set a phone up for sign-in, by mobile number. */

/** What the bank says about a mobile number. */
export const Status = {
  ACTIVE: 'ACTIVE',
  PRE_ACTIVE: 'PREACTIVE',
  NEED_SIGNUP: 'NEEDSIGNUP',
  NOT_FOUND: 'NOTFOUND',
} as const

type PhoneCheck = { status?: string }
type UserCheck = { needsRecreatePW?: boolean; useralias?: string; entitlements?: object }
type PhoneRequest = { number: string }
type UserRequest = { username: string; password: string; needsRecreatePW?: boolean }

export const authPhoneRequest = (request: PhoneRequest) => ({ type: 'AUTH_PHONE_REQUEST', request }) as const
export const authPhoneSuccess = (response: PhoneCheck) => ({ type: 'AUTH_PHONE_SUCCESS', response }) as const
/** The error stands in `payload` too, where the app looks for what concerns all screens. */
export const authPhoneFailure = (error: ApiFailure) => ({ type: 'AUTH_PHONE_FAILURE', error, payload: error }) as const
export const clearAuthPhone = () => ({ type: 'CLEAR_AUTH_PHONE' }) as const
export const authUserRequest = (request: UserRequest) => ({ type: 'AUTH_USER_REQUEST', request }) as const
export const authUserSuccess = (response: UserCheck) => ({ type: 'AUTH_USER_SUCCESS', response }) as const
export const authUserFailure = (error: ApiFailure) => ({ type: 'AUTH_USER_FAILURE', error, payload: error }) as const
export const authUserSelect = (payload: object) => ({ type: 'AUTH_USER_SELECT', payload }) as const
export const clearAuthUser = () => ({ type: 'CLEAR_AUTH_USER' }) as const

type LoginSetupAction =
  | ReturnType<typeof authPhoneRequest | typeof authPhoneSuccess | typeof authPhoneFailure | typeof clearAuthPhone>
  | ReturnType<typeof authUserRequest | typeof authUserSuccess | typeof authUserFailure | typeof clearAuthUser>
  | ReturnType<typeof authUserSelect>

type LoginSetupState = {
  auth: { phone: RequestState<PhoneCheck>; user: RequestState<UserCheck>; userData?: object }
}

export const initData = initialRequestState
const initialLoginSetup: LoginSetupState = { auth: { phone: initData, user: initData } }

export function loginSetupReducer(state = initialLoginSetup, unknown: UnknownAction): LoginSetupState {
  const action = unknown as LoginSetupAction
  const { phone, user } = state.auth
  switch (action.type) {
    case 'AUTH_PHONE_REQUEST':
      return { auth: { user, phone: { ...initData, loading: true } } }
    case 'AUTH_PHONE_SUCCESS':
      return { auth: { user, phone: { ...initData, response: action.response } } }
    case 'AUTH_PHONE_FAILURE':
      return { auth: { user, phone: { ...initData, error: action.error } } }
    case 'CLEAR_AUTH_PHONE':
      return { auth: { user, phone: initData } }
    case 'AUTH_USER_REQUEST':
      return { auth: { phone, user: { ...initData, loading: true } } }
    case 'AUTH_USER_SUCCESS':
      return { auth: { phone, user: { ...initData, response: action.response } } }
    case 'AUTH_USER_FAILURE':
      return { auth: { phone, user: { ...initData, error: action.error } } }
    case 'CLEAR_AUTH_USER':
      return { auth: { phone, user: initData } }
    case 'AUTH_USER_SELECT':
      return { auth: { phone, user: initData, userData: action.payload } }
    default:
      return state
  }
}

/** The older sign-in, which kept only what the customer may do. */
type OlderSignIn = { entitlement?: Record<string, unknown> }

export const signIn = (signInUser: { password?: string; [field: string]: unknown }) =>
  ({ type: 'SIGNIN_REQUEST', signInUser }) as const
export const signInSuccess = (payload: OlderSignIn) => ({ type: 'SIGNIN_SUCCESS', payload }) as const
export const signInFailure = (payload: ApiFailure) => ({ type: 'SIGNIN_FAILURE', payload }) as const

type UserAction = ReturnType<typeof signIn | typeof signInSuccess | typeof signInFailure>
type UserState = { isLoading: boolean; entitlement: Record<string, unknown>; error?: ApiFailure }

const initialUser: UserState = { isLoading: false, entitlement: {} }

export function userReducer(state = initialUser, unknown: UnknownAction): UserState {
  const action = unknown as UserAction
  switch (action.type) {
    case 'SIGNIN_REQUEST':
      return { ...state, isLoading: true }
    case 'SIGNIN_SUCCESS':
      return { ...state, isLoading: false, entitlement: action.payload?.entitlement ?? {} }
    case 'SIGNIN_FAILURE':
      return { ...state, isLoading: false, error: action.payload }
    default:
      return state
  }
}
