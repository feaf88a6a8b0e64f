import { all, fork } from 'redux-saga/effects'
import { watchCommonStateWorkflow } from '@/core/state/commonWorkflow'

/** Every feature's watcher, a line each, started side by side for the life of the app. */
const watchers: (() => Generator)[] = [watchCommonStateWorkflow]

export function* rootWorkflow() {
  yield all(watchers.map((watcher) => fork(watcher)))
}
