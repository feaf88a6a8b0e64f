import { all, fork } from 'redux-saga/effects'
import { bookDealsWorkflow } from './deals/workflow'

const watchers: (() => Generator)[] = [bookDealsWorkflow]

export function* cardsWorkflow() {
  yield all(watchers.map((watcher) => fork(watcher)))
}
