import { all, fork } from 'redux-saga/effects'
import { watchBEPP } from './bepp/workflow'
import { bookDealsWorkflow } from './deals/workflow'
import { eppWorkflow } from './epp/workflow'

const watchers: (() => Generator)[] = [bookDealsWorkflow, eppWorkflow, watchBEPP]

export function* cardsWorkflow() {
  yield all(watchers.map((watcher) => fork(watcher)))
}
