import { all, fork } from 'redux-saga/effects'
import { watchBEPP } from './bepp/workflow'
import { bookDealsWorkflow } from './deals/workflow'
import { eppWorkflow } from './epp/workflow'

export function* cardsWorkflow() {
  yield all([fork(bookDealsWorkflow), fork(eppWorkflow), fork(watchBEPP)])
}
