import { call, takeEvery } from 'redux-saga/effects'
import { LOGOUT_FULLFILLED } from '@/core/state/globalActions'
import { deleteTemporaryFiles } from './files'

const clear = () => deleteTemporaryFiles().catch(() => undefined)

/** Deletes a customer's documents from the phone before the next one signs in. */
export function* watchTemporaryFiles() {
  yield takeEvery(LOGOUT_FULLFILLED, clear)
  // Deletes the files of the last run: many customers close the app without signing out, and applicants never sign in.
  yield call(clear)
}
