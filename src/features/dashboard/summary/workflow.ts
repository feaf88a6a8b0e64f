import { put, takeEvery } from 'redux-saga/effects'
import { requestCards, resetPimChildCardJourney } from './state'

function* workerCard() {
  yield put(resetPimChildCardJourney())
}

export function* watchProductSummaryWorkflow() {
  yield takeEvery(requestCards.type, workerCard)
}
