import { all, fork } from 'redux-saga/effects'

/** Every feature's watcher, a line each, started side by side for the life of the app. */
const watchers: (() => Generator)[] = []

export function* rootWorkflow() {
  yield all(watchers.map((watcher) => fork(watcher)))
}
