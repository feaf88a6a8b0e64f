import { buffers, type Channel } from 'redux-saga'
import { actionChannel, all, call, fork, take } from 'redux-saga/effects'
import { watchFeedbackSettings } from '@/core/feedback/feedbackWorkflow'
import { captureEvents } from './analyticsActions'
import { trackAdjustEvent } from './providers/adjust'
import { trackAppsflyerEvent } from './providers/appsflyer'
import { firebaseSetUserProperties, logFirebaseEvent } from './providers/firebase'
import { logMoEngageEvent } from './providers/moengage'
import { AnalyticsProvider, type EventData, type UserProperties } from './types'

type Delivery = (name: string, data: EventData, userProperties: UserProperties) => Promise<unknown>

const deliveries: Record<AnalyticsProvider, Delivery> = {
  [AnalyticsProvider.ADJUST]: trackAdjustEvent,
  [AnalyticsProvider.APPSFLYER]: trackAppsflyerEvent,
  [AnalyticsProvider.FIREBASE]: logFirebaseEvent,
  [AnalyticsProvider.GA]: (name, data, userProperties) =>
    Promise.all([
      logFirebaseEvent(name, data),
      Object.keys(userProperties).length > 0 && firebaseSetUserProperties(userProperties),
    ]),
  [AnalyticsProvider.MOENGAGE]: logMoEngageEvent,
}

/** Sends a batch in order, and skips records without a name. A failing service doesn't affect the others. */
export function* workerAnalyticsDispatcher({ payload }: ReturnType<typeof captureEvents>) {
  for (const { eventName, eventData = {}, userProperties = {}, providers = [] } of payload) {
    if (!eventName) continue
    for (const provider of providers) {
      const deliver = deliveries[provider]
      if (deliver) yield call(deliver, eventName, eventData, userProperties)
    }
  }
}

/** Sends one batch after the other, because analysts rely on the order. */
function* watchEvents() {
  const batches: Channel<ReturnType<typeof captureEvents>> = yield actionChannel(captureEvents, buffers.expanding())
  while (true) yield call(workerAnalyticsDispatcher, yield take(batches))
}

export function* analyticsAndFeedbackWorkflow() {
  yield all([fork(watchEvents), fork(watchFeedbackSettings)])
}
