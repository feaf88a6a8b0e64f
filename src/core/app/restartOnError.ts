import { call, delay } from 'redux-saga/effects'
import { recordFailure } from '@/core/analytics/providers/firebase'

/**
 * Restarts a watcher after an error. Otherwise an exception in one worker, e.g. for an unexpected response, would end
 * all watchers.
 */
export function* restartOnError(watcher: () => Generator): Generator<unknown, void> {
  while (true)
    try {
      yield call(watcher)
      return
    } catch (error) {
      yield call(recordFailure, error, watcher.name)
      // A watcher that always fails must not block the app.
      yield delay(0)
    }
}
