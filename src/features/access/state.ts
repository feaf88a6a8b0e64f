import { dit } from '@/core/crypto/ditKeys'
import { getMaintenanceReducer } from '@/core/session/maintenance'
import {
  clearAuthCard,
  clearSession,
  preAuth,
  quickBalance,
  type SessionInfo,
  selectAuthCard,
  selectSession,
} from '@/core/session/sessionActions'
import { combineReducers } from '@/core/state/combineReducers'
import { getBasicSelectReducer } from '@/core/state/requestState'
import { deregistration, registration, signin } from './biometrics/state'
import { passwordReset, temporaryReplacement, usernameRetrieval } from './recovery/state'
import {
  clearInfo,
  selectInfo,
  userCreation,
  userExists,
  userExistsSkipCvv,
  userNameAvailability,
} from './registration/state'
import { signIn } from './signIn/state'
import { tnc } from './terms/saveTnc'

/** Every request around a session, the session itself and the journey that proves who somebody is by a card. */
export const authReducer = combineReducers({
  biometric: combineReducers({
    register: registration.reducer,
    signin: signin.reducer,
    deregister: deregistration.reducer,
  }),
  tnc: combineReducers({ savetnc: tnc.reducer }),
  resetPassword: passwordReset.reducer,
  retrievalUsername: usernameRetrieval.reducer,
  authUserCard: userExists.reducer,
  authUser: userExists.reducer,
  DIT: dit.reducer,
  preAuth: preAuth.reducer,
  signIn: signIn.reducer,
  signUp: combineReducers({
    checkExist: userExists.reducer,
    userAvailbility: userNameAvailability.reducer,
    userCreation: userCreation.reducer,
    info: getBasicSelectReducer<Record<string, unknown>>({ select: selectInfo, clear: clearInfo }),
  }),
  resetTempPassword: temporaryReplacement.reducer,
  skipCvv: userExistsSkipCvv.reducer,
  sessionInfo: getBasicSelectReducer<SessionInfo>({ select: selectSession, clear: clearSession }),
  authCardJourney: getBasicSelectReducer<Record<string, unknown>>({ select: selectAuthCard, clear: clearAuthCard }),
  appMaintenance: getMaintenanceReducer(),
  quickBalance: quickBalance.reducer,
})
