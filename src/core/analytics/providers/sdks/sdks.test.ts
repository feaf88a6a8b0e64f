import { logEvent } from '@react-native-firebase/analytics'
import { httpMetric, initializePerformance } from '@react-native-firebase/perf'
import { getAll, getRemoteConfig } from '@react-native-firebase/remote-config'
import { buildConfig } from '@/core/config/buildConfig'
import { onPushTap } from '@/core/platform/push'
import { adjust } from './adjust'
import { appsflyer } from './appsflyer'
import { googleAnalytics, performance, remoteConfig } from './firebase'
import { moengage } from './moengage'

jest.mock('react-native', () => {
  Object.assign(globalThis, { __DEV__: false })
  const told: unknown[][] = []
  const listeners: Listeners = {}
  const answers: Record<string, unknown> = {}
  /** A native module that records its calls. */
  const keeper = () =>
    new Proxy(
      {},
      {
        get:
          (_, call) =>
          (...values: unknown[]) => {
            told.push([call, ...values])
            return answers[String(call)]
          },
      },
    )
  return {
    told,
    listeners,
    answers,
    Platform: { OS: 'android' },
    NativeModules: { Adjust: keeper(), RNAppsFlyer: keeper() },
    NativeEventEmitter: class {
      addListener = (name: string, listener: Listeners[string]) => {
        listeners[name] = listener
      }
    },
    TurboModuleRegistry: { getEnforcing: keeper },
  }
})
jest.mock('@/core/platform/push', () => ({ onPushTap: jest.fn() }))
jest.mock('@react-native-firebase/app', () => ({ getApp: () => 'app' }))
jest.mock('@react-native-firebase/analytics', () => ({ getAnalytics: () => 'analytics', logEvent: jest.fn() }))
jest.mock('@react-native-firebase/crashlytics', () => ({}))
jest.mock('@react-native-firebase/perf', () => ({
  getPerformance: jest.fn(),
  httpMetric: jest.fn(),
  initializePerformance: jest.fn(),
}))
jest.mock('@react-native-firebase/remote-config', () => ({
  fetchAndActivate: jest.fn(),
  getAll: jest.fn(),
  getRemoteConfig: jest.fn(),
}))

type Listeners = Record<string, (event: { payload: string }) => void>
type Phone = { told: unknown[][]; listeners: Listeners; answers: Record<string, unknown> }
const { told, listeners, answers }: Phone = jest.requireMock('react-native')

beforeEach(() => {
  told.length = 0
})

test('Adjust waits for iOS’s tracking prompt, and gets the reference of an event', () => {
  const sdk = adjust('app-token')
  sdk.start({ environment: 'production' })
  sdk.track({ token: 'abc123', callbackParameters: { appRefNo: 'R1' } })
  expect(told).toMatchObject([
    ['initSdk', { appToken: 'app-token', environment: 'production', attConsentWaitingInterval: 60 }],
    ['trackEvent', { eventToken: 'abc123', callbackParameters: ['appRefNo', 'R1'] }],
  ])
})

test('AppsFlyer doesn’t delay other services while the phone is offline', async () => {
  await appsflyer('dev-key').logEvent('ZACOPEN', {})
  expect(told).toEqual([['logEvent', 'ZACOPEN', {}, expect.any(Function), expect.any(Function)]])
})

test('MoEngage gets events with their attributes, and the app opens its links', () => {
  const sdk = moengage('workspace')
  const openPushLink = jest.fn()
  const openCampaign = jest.fn()
  sdk.start()
  sdk.trackEvent('VM_Home_Loaded', { product: 'Cards', count: 2, missing: undefined })
  sdk.onPushClicked(openPushLink)
  sdk.onInAppCampaignClicked(openCampaign)
  const [started, event] = told.map(([, payload]) => JSON.parse(payload as string))
  expect(started).toMatchObject({
    accountMeta: { appId: 'workspace' },
    initConfig: { pushConfig: { shouldDeliverCallbackOnForegroundClick: true } },
  })
  expect(event.data).toMatchObject({
    eventName: 'VM_Home_Loaded',
    eventAttributes: { generalAttributes: { product: 'Cards', count: 2 } },
  })

  const report = (name: string, data: object) =>
    listeners[name]?.({ payload: JSON.stringify({ accountMeta: { appId: 'workspace' }, data }) })
  const payload = { gcm_webUrl: 'velmora://app/link/cards' }
  report('MoEPushClicked', { platform: 'android', payload, selfHandledPushRedirection: false })
  expect(openPushLink).not.toHaveBeenCalled()
  report('MoEPushClicked', { platform: 'android', payload, selfHandledPushRedirection: true })
  expect(openPushLink.mock.calls).toEqual([[payload]])
  expect(onPushTap).toHaveBeenCalledWith(openPushLink)

  const navigation = { navigationType: 'deep_linking', value: 'velmora://app/link/offers' }
  report('MoEInAppCampaignClicked', { platform: 'android', campaignContext: {}, navigation })
  expect(openCampaign.mock.calls).toEqual([[{ navigation: { url: navigation.value } }]])
})

test.each([
  [null, ['identifyUser']],
  ['{"uid":"sara"}', ['identifyUser']],
  ['{"uid":"omar"}', ['logout', 'identifyUser']],
])('a sign-in while MoEngage has the identity %s calls %j', async (known, calls) => {
  answers.getUserIdentities = known
  await moengage('workspace').setUniqueId('sara')
  expect(told.map(([call]) => call).filter((call) => call !== 'getUserIdentities')).toEqual(calls)
})

test('Google Analytics gets valid event names', async () => {
  await googleAnalytics().logEvent('IHaveReadAndAcceptTheTermsAndConditions…OfTheBank', {})
  expect(logEvent).toHaveBeenCalledWith('analytics', 'IHaveReadAndAcceptTheTermsAndConditionsO', {})
})

test('Firebase measures only the requests that the app reports', async () => {
  const putAttribute = jest.fn()
  jest.mocked(httpMetric).mockReturnValue({ putAttribute } as never)
  await performance().setCollectionEnabled(true)
  expect(initializePerformance).toHaveBeenCalledWith('app', {
    dataCollectionEnabled: true,
    instrumentationEnabled: false,
  })
  performance().newHttpMetric('/accounts', 'GET').putAttribute('x-correlation-id', 'a'.repeat(120))
  expect(httpMetric).toHaveBeenCalledWith(undefined, `${buildConfig.API_URL}/accounts`, 'GET')
  expect(putAttribute).toHaveBeenCalledWith('x_correlation_id', 'a'.repeat(100))
})

test('the remote configuration arrives as text', async () => {
  jest.mocked(getAll).mockReturnValue({ force_update_required: { asString: () => 'true' } } as never)
  const config = { settings: { minimumFetchIntervalMillis: 43_200_000 } }
  jest.mocked(getRemoteConfig).mockReturnValue(config as never)
  expect(await remoteConfig().fetchValues()).toEqual({ force_update_required: 'true' })
  expect(config.settings.minimumFetchIntervalMillis).toBe(0)
})
