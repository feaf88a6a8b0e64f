import { call, delay } from 'redux-saga/effects'
import { recordFailure } from '@/core/analytics/providers/firebase'

/**
 * Runs a watcher for the life of the app. A worker that fails on an answer that it did not expect ends its watcher, and
 * would end every other one with it: the watcher starts anew.
 */
export function* keepRunning(watcher: () => Generator): Generator<unknown, void> {
  while (true)
    try {
      yield call(watcher)
      return
    } catch (error) {
      yield call(recordFailure, `${watcher.name}: ${error}`)
      // A watcher that fails at once must not take all the app's time.
      yield delay(0)
    }
}
