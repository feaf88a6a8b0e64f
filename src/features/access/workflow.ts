import { all, fork } from 'redux-saga/effects'
import { watchDIT } from '@/core/crypto/ditKeys'
import { watchMaintenance } from '@/core/session/maintenance'
import { watchPreAuth } from '@/core/session/preAuth'
import { watchBiometric } from './biometrics/workflow'
import { watchResetPassword, watchRetrieveUsername } from './recovery/workflow'
import { watchAuthUserCard, watchSignUp } from './registration/workflow'
import { watchQuickBalance } from './session/workflow'
import { watchSignIn } from './signIn/workflow'
import { watchTnCWorkflow } from './terms/saveTnc'

/** The watchers of everything around a sign-in, a line each. */
export function* loginWorkflows() {
  yield all([
    fork(watchTnCWorkflow),
    fork(watchBiometric),
    fork(watchResetPassword),
    fork(watchPreAuth),
    fork(watchSignIn),
    fork(watchSignUp),
    fork(watchAuthUserCard),
    fork(watchDIT),
    fork(watchRetrieveUsername),
    fork(watchMaintenance),
    fork(watchQuickBalance),
  ])
}
