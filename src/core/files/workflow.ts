import { call, takeEvery } from 'redux-saga/effects'
import { LOGOUT_FULLFILLED } from '@/core/state/globalActions'
import { deleteTemporaryFiles } from './files'

const clear = () => deleteTemporaryFiles().catch(() => undefined)

/** Nobody's documents stay on the phone for whoever signs in next. */
export function* watchTemporaryFiles() {
  yield takeEvery(LOGOUT_FULLFILLED, clear)
  // What the last run left: many close the app without signing out, and applicants never sign in.
  yield call(clear)
}
