import { runSaga } from 'redux-saga'
import { settle, startStore } from '../../../scripts/jest/startStore'
import { captureEvents } from './analyticsActions'
import { analyticsAndFeedbackWorkflow, workerAnalyticsDispatcher } from './dispatcher'
import { installedSdks } from './providers/installedSdks'
import { told } from './providers/vendor'
import { type AnalyticsEvent, AnalyticsProvider } from './types'

jest.mock('@/core/platform/push', () => ({}))
jest.mock('@/core/config/buildConfig', () => {
  const { buildConfig } = jest.requireActual('@/core/config/buildConfig')
  return { buildConfig: { ...buildConfig, MOENGAGE_API_ID: 'an-id' } }
})

const { ADJUST, GA, MOENGAGE } = AnalyticsProvider
const deliver = (events: AnalyticsEvent[]) =>
  runSaga({ dispatch: () => undefined }, workerAnalyticsDispatcher, captureEvents(events)).toPromise()

installedSdks.moengage = () => ({
  trackEvent: (name: string) =>
    name === 'Slow' ? new Promise((resolve) => setTimeout(resolve, 5)) : Promise.reject(new Error('no network')),
})

beforeEach(() => {
  told.length = 0
})

test('sends a batch in order, and skips records without a name', async () => {
  await deliver([
    { eventName: 'First', eventData: { a: 1 }, userProperties: { segment: 'CONV' }, providers: [GA] },
    {},
    { eventName: 'token1', eventData: { appRefNo: 'R1', other: 'x' }, providers: [ADJUST] },
    { eventName: 'token2', eventData: { appRefNo: '' }, providers: [ADJUST] },
  ])
  expect(told.map(({ call, values }) => [call, ...values])).toEqual([
    ['logEvent', 'First', { a: 1 }],
    ['setUserProperties', { segment: 'CONV' }],
    ['track', { token: 'token1', callbackParameters: { appRefNo: 'R1' } }],
    ['track', { token: 'token2', callbackParameters: {} }],
  ])
})

test('an error in a service is logged, and the others still get their events', async () => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  await deliver([
    { eventName: 'One', providers: [MOENGAGE] },
    { eventName: 'Two', providers: [GA] },
  ])
  expect(told.map(({ service, call }) => `${service} ${call}`)).toEqual(['moengage failed', 'googleAnalytics logEvent'])
  expect(warn).toHaveBeenCalledWith('moengage: Error: no network')
})

test('a batch waits until the previous one is sent', async () => {
  const { after } = startStore(() => ({}), analyticsAndFeedbackWorkflow)
  const batch = (...events: AnalyticsEvent[]) => captureEvents(events)
  await after(batch({ eventName: 'Slow', providers: [MOENGAGE, GA] }), batch({ eventName: 'Next', providers: [GA] }))
  await settle()
  expect(told.map(({ values }) => values[0])).toEqual(['Slow', 'Next'])
})
