import { Platform } from 'react-native'
import { combineReducers } from '@/core/state/combineReducers'
import { deregisterNotification, registerForNotification } from '@/core/device/pushRegistration'
import { getCurrentRoute, goBackToPreviousRoute, navigate } from '@/core/navigation/navigationService'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { clearSession, type SessionInfo, selectSession } from '@/core/session/sessionActions'
import { checkAppUpdate, firebaseTokenListener, setUserProperties } from '@/core/state/appActions'
import { logoutFulfilled } from '@/core/state/globalActions'
import { appReducer } from '@/core/state/appReducer'
import { getBasicSelectReducer } from '@/core/state/requestState'
import { settle, startStore } from '../../../scripts/jest/startStore'
import { analyticsLogin } from './analyticsActions'
import { remoteValues } from './providers/remoteConfig'
import { told } from './providers/vendor'
import { servicesRootWorkflow } from './servicesWorkflow'

jest.mock('react-native', () => ({ Platform: { OS: 'android' } }))
jest.mock('@/core/device/phone', () => ({ getBuildNumber: () => '12' }))
jest.mock('@/core/navigation/navigationService', () => ({
  getCurrentRoute: jest.fn(),
  goBackToPreviousRoute: jest.fn(),
  navigate: jest.fn(),
  oncePageIsFree: (act: () => void) => act(),
}))
jest.mock('@/core/network/makeNetworkCall', () => ({ makeNetworkCall: jest.fn() }))
jest.mock('@/core/device/readinessWorkflow', () => ({ watchAppReadinessWorkflow: function* none() {} }))
jest.mock('@/core/device/deviceInfo', () => ({ getUniqueId: async () => 'phone-1' }))
jest.mock('@/core/device/mobileServices', () => ({}))
jest.mock('@/core/platform/tracking', () => ({}))
jest.mock('@/themes/signinLoaders', () => ({}))
jest.mock('./pushClicks', () => ({}))

let permission = 'authorized'
let reportToken: (token: string) => void = () => undefined
jest.mock('@/core/platform/push', () => ({
  NotificationPermission: { NOT_DETERMINED: 'notDetermined' },
  getPushPermission: async () => permission,
  requestPushPermission: async () => permission,
  isNotificationPermissionEnabled: async () => permission === 'authorized',
  getPushToken: async () => {
    // Android reports the token to the listeners whenever it is fetched.
    setTimeout(() => reportToken('token-1'))
    return 'token-1'
  },
  onPushToken: (listener: (token: string) => void) => {
    reportToken = listener
    return () => undefined
  },
}))

function start() {
  const { store, sent: seen } = startStore(
    combineReducers({
      app: appReducer,
      auth: combineReducers({
        sessionInfo: getBasicSelectReducer<SessionInfo>({ select: selectSession, clear: clearSession }),
      }),
      device: () => ({ info: { deviceId: 'phone-1' } }),
    }),
    servicesRootWorkflow,
  )
  const registered = () => seen.filter(registerForNotification.match).map(({ payload }) => payload)
  return { store, registered, types: () => seen.map(({ type }) => type) }
}

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(makeNetworkCall).mockResolvedValue({ status: 200, data: {}, headers: { 'x-auth-token': 's' } } as never)
  permission = 'authorized'
  told.length = 0
})

test('the push token and each new one are registered with the bank', async () => {
  const { store, registered, types } = start()
  store.dispatch(selectSession({ hashedCif: 'sara' }))
  store.dispatch(firebaseTokenListener())
  await settle()
  reportToken('token-2')
  await settle()
  expect(registered()).toEqual(['token-1', 'token-2'])
  expect(makeNetworkCall).toHaveBeenLastCalledWith(
    expect.objectContaining({
      method: 'POST',
      data: { deviceToken: 'token-2', deviceInfo: 'ANDROID', deviceId: 'phone-1' },
    }),
    expect.anything(),
  )
  expect(types()).toContain('NOTIFICATION_REGISTER_SUCCESS')
  expect(JSON.stringify(told)).not.toContain('token-')
})

test('a registration is stored in the session, and the next sign-in registers the phone’s newest token', async () => {
  const { store, registered } = start()
  const notified = () => store.getState().auth.sessionInfo.selectedItem?.deviceIdRegisteredForPushNotify
  store.dispatch(selectSession({ hashedCif: 'sara', deviceIdRegisteredForPushNotify: 'another phone' }))
  store.dispatch(analyticsLogin({}))
  await settle()
  expect(registered()).toEqual([])

  store.dispatch(registerForNotification('an older token'))
  await settle()
  expect(notified()).toBe('phone-1')
  store.dispatch(analyticsLogin({}))
  await settle()
  expect(registered()).toEqual(['an older token', 'token-1'])

  store.dispatch(deregisterNotification.request())
  await settle()
  expect(notified()).toBe('')
})

test('a sign-in registers nobody who has switched notifications off, or never on', async () => {
  const { store, registered } = start()
  store.dispatch(selectSession({ hashedCif: 'sara' }))
  store.dispatch(firebaseTokenListener())
  await settle()
  store.dispatch(deregisterNotification.request())
  await settle()
  store.dispatch(logoutFulfilled())
  store.dispatch(clearSession())
  await settle()
  store.dispatch(selectSession({ hashedCif: 'tariq' }))
  store.dispatch(analyticsLogin({ hashedCif: 'tariq' }))
  await settle()
  reportToken('token-2')
  await settle()
  expect(registered()).toEqual(['token-1'])
  expect(store.getState().auth.sessionInfo.selectedItem?.deviceIdRegisteredForPushNotify).toBeFalsy()
})

test('nothing is registered while the customer does not want notifications', async () => {
  permission = 'denied'
  const { store, registered } = start()
  store.dispatch(firebaseTokenListener())
  await settle()
  expect(registered()).toEqual([])
})

test('an iPhone registers its first token only', async () => {
  Platform.OS = 'ios'
  const { registered } = start()
  reportToken('first')
  await settle()
  reportToken('second')
  await settle()
  Platform.OS = 'android'
  expect(registered()).toEqual(['first'])
})

test.each([
  ['13', 'true', '', 'opens'],
  ['13', 'TRUE', '', 'opens'],
  ['13', 'false', '', 'nothing'],
  ['12', 'true', '', 'nothing'],
  ['12', 'true', 'APP_UPDATE_SCREEN', 'goes back'],
  ['13', 'false', 'APP_UPDATE_SCREEN', 'goes back'],
  [undefined, undefined, '', 'nothing'],
  [undefined, undefined, 'APP_UPDATE_SCREEN', 'nothing'],
])('build 12 with the oldest build %s, required %s, on "%s": %s', async (version, required, route, expected) => {
  const { APP_UPDATE_SCREEN } = jest.requireActual('@/core/navigation/routeNames')
  jest.mocked(getCurrentRoute).mockReturnValue(route && APP_UPDATE_SCREEN)
  Object.assign(remoteValues, {
    force_update_current_version: version,
    force_update_required: required,
    force_update_store_url: 'https://store',
  })
  start().store.dispatch(checkAppUpdate())
  await settle()
  expect(jest.mocked(navigate).mock.calls).toEqual(
    expected === 'opens' ? [[APP_UPDATE_SCREEN, { force_update_store_url: 'https://store' }]] : [],
  )
  expect(goBackToPreviousRoute).toHaveBeenCalledTimes(expected === 'goes back' ? 1 : 0)
})

test('a sign-in sets the customer at every service', async () => {
  start().store.dispatch(analyticsLogin({ userType: 'RETAIL' }))
  await settle()
  expect(told.map(({ service, call, values }) => [service, call, ...values])).toEqual([
    ['googleAnalytics', 'setUserProperties', { hashedCif: 'UNAUTHORIZED', userType: 'RETAIL', segment: '' }],
    ['crashReports', 'setUserId', 'UNAUTHORIZED'],
    ['appDynamics', 'setUserData', 'hashedCif', 'UNAUTHORIZED'],
    ['appDynamics', 'setUserData', 'userSegment', ''],
    ['appDynamics', 'setUserData', 'userType', 'RETAIL'],
    ['moengage', 'setUniqueId', 'UNAUTHORIZED'],
    ['moengage', 'setUserAttribute', 'hashedCif', 'UNAUTHORIZED'],
    ['moengage', 'setUserAttribute', 'userType', 'RETAIL'],
    ['moengage', 'setUserAttribute', 'segment', ''],
    // MoEngage may have deleted these with the previous customer.
    ['moengage', 'setUserAttribute', 'countryCode', 'AE'],
    ['moengage', 'setUserAttribute', 'clientId', expect.any(String)],
    ['googleAnalytics', 'setUserProperties', { countryCode: 'AE', clientId: expect.any(String) }],
    ['moengage', 'passPushToken'],
  ])
})

test('a sign-out removes the customer from every service', async () => {
  const { store } = start()
  store.dispatch(analyticsLogin({ hashedCif: 'sara', userType: 'RETAIL', userSegments: 'ISLAMIC' }))
  await settle()
  told.length = 0
  store.dispatch(logoutFulfilled())
  await settle()
  expect(told.map(({ service, call, values }) => [service, call, ...values])).toEqual([
    ['moengage', 'logout'],
    ['googleAnalytics', 'setUserProperties', { hashedCif: 'UNAUTHORIZED', userType: '', segment: '' }],
    ['crashReports', 'setUserId', 'UNAUTHORIZED'],
    ['appDynamics', 'setUserData', 'hashedCif', 'UNAUTHORIZED'],
    ['appDynamics', 'setUserData', 'userSegment', ''],
    ['appDynamics', 'setUserData', 'userType', ''],
    ['moengage', 'setUserAttribute', 'countryCode', expect.any(String)],
    ['moengage', 'setUserAttribute', 'clientId', expect.any(String)],
    ['googleAnalytics', 'setUserProperties', expect.objectContaining({ clientId: expect.any(String) })],
    ['moengage', 'passPushToken'],
  ])
})

test('the services don’t get the id by which the bank knows the phone', async () => {
  start().store.dispatch(setUserProperties())
  await settle()
  expect(told).toContainEqual(expect.objectContaining({ values: ['clientId', expect.stringMatching(/^[\da-f]{32}$/)] }))
  expect(JSON.stringify(told)).not.toContain('phone-1')
})
