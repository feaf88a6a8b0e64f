import { takeEvery } from 'redux-saga/effects'
import { LOGOUT_FULLFILLED } from '@/core/state/globalActions'
import { deleteTemporaryFiles } from './files'

/** Nobody's documents stay on the phone for whoever signs in next. */
export function* watchTemporaryFiles() {
  yield takeEvery(LOGOUT_FULLFILLED, () => deleteTemporaryFiles().catch(() => undefined))
}
