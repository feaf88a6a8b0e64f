import { combineReducers } from 'redux'
import { getBasicReducer, getBasicSelectReducer } from '@/core/state/requestState'
import { getMaintenanceReducer } from './maintenance'
import {
  clearAuthCard,
  clearSession,
  preAuth,
  quickBalance,
  type SessionInfo,
  selectAuthCard,
  selectSession,
  signIn,
} from './sessionActions'

/** A request state over the types `<NAME>`, `<NAME>_SUCCESS`, `<NAME>_FAILURE` and `<NAME>_CLEAR`. */
const family = (request: string, outcome = request) =>
  getBasicReducer({
    request,
    success: `${outcome}_SUCCESS`,
    failure: `${outcome}_FAILURE`,
    clear: `${outcome}_CLEAR`,
  })

const userExists = family('CHECK_USER_EXIST')

/** Every request around a session, the session itself and the journey that proves who somebody is by a card. */
export const authReducer = combineReducers({
  biometric: combineReducers({
    register: family('BIOMETRIC_REGISTER'),
    signin: family('BIOMETRIC_SIGNIN'),
    deregister: family('BIOMETRIC_DEREGISTER'),
  }),
  tnc: combineReducers({ savetnc: family('SAVE_TNC_REQUEST', 'SAVE_TNC') }),
  resetPassword: family('RESET_PASSWORD'),
  retrievalUsername: family('USERNAME_RETRIEVAL_REQUEST', 'USERNAME_RETRIEVAL'),
  authUserCard: userExists,
  authUser: userExists,
  DIT: family('DIT_REQUEST', 'DIT'),
  preAuth: preAuth.reducer,
  signIn: signIn.reducer,
  signUp: combineReducers({
    checkExist: userExists,
    userAvailbility: family('USERNAME_AVAILABLE'),
    userCreation: family('SIGNUP_USER_CREATION'),
    info: getBasicSelectReducer<Record<string, unknown>>({ select: 'SELECT_SIGN_UP', clear: 'SELECT_SIGN_UP_CLEAR' }),
  }),
  resetTempPassword: family('RESET_TEMP_PASSWORD', 'RESET_PASSWORD_TEMP'),
  skipCvv: family('CHECK_USER_EXIST_SKIP_CVV'),
  sessionInfo: getBasicSelectReducer<SessionInfo>({ select: selectSession, clear: clearSession }),
  authCardJourney: getBasicSelectReducer<Record<string, unknown>>({ select: selectAuthCard, clear: clearAuthCard }),
  appMaintenance: getMaintenanceReducer(),
  quickBalance: quickBalance.reducer,
})
