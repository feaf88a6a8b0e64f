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
import { APPLICATION_ENDED } from '@/core/state/globalActions'
import { keepingOnly } from '@/core/state/keepingOnly'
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

/**
 * The slices that survive `APPLICATION_ENDED`. The others hold what a customer without a session has proved or entered.
 */
const lasting = ['biometric', 'tnc', 'DIT', 'preAuth', 'signIn', 'sessionInfo', 'appMaintenance', 'quickBalance']

const slices = combineReducers({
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

/** The requests around a session, the session itself, and the journey that identifies a customer by a card. */
export const authReducer = keepingOnly({ [APPLICATION_ENDED]: lasting })(slices)
