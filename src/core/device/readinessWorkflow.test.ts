import { currentLanguage } from '@/core/i18n/texts'
import { setLayoutDirection } from '@/core/platform/layoutDirection'
import { restartApp } from '@/core/platform/restart'
import { selectLanguage } from '@/core/state/appActions'
import { requestReset } from '@/core/state/globalActions'
import { startStore } from '../../../scripts/jest/startStore'
import * as actions from './deviceActions'
import { deviceReducer } from './deviceReducer'
import * as phone from './phone'
import { watchAppReadinessWorkflow } from './readinessWorkflow'
import { SecureStorageUtils } from './secureStorage'

jest.mock('@/core/platform/layoutDirection', () => ({
  isLayoutRightToLeft: () => false,
  setLayoutDirection: jest.fn(),
}))
jest.mock('@/core/platform/restart', () => ({ restartApp: jest.fn() }))
jest.mock('./biometricPrompt', () => ({
  readBiometry: async () => ({ support: 'FaceID', enrolled: true, hasHardware: true }),
}))
jest.mock('./secureStorage', () => ({ SecureStorageUtils: { getValue: jest.fn() } }))
jest.mock('./phone', () => ({
  ...Object.fromEntries(
    [
      'getUserAgent',
      'getDeviceName',
      'getSystemName',
      'getSystemVersion',
      'getUniqueId',
      'getManufacturer',
      'getBrand',
    ].map((name) => [name, jest.fn(async () => name)]),
  ),
  hasGms: jest.fn(async () => false),
  hasHms: jest.fn(async () => true),
  getInstallReferrer: jest.fn(async () => 'unknown'),
}))

const stored = jest.mocked(SecureStorageUtils.getValue)

const start = () => startStore(deviceReducer, watchAppReadinessWorkflow).store
const settle = () => jest.advanceTimersByTimeAsync(0)

beforeEach(() => {
  jest.useFakeTimers()
  jest.clearAllMocks()
  stored.mockResolvedValue(null)
})

test('the app is ready when the phone’s data is loaded, and also if its storage is locked', async () => {
  stored.mockRejectedValue(new Error('locked'))
  const store = start()
  store.dispatch(actions.getBiometricInfo())
  await settle()
  expect(store.getState()).toMatchObject({ isAppReady: false, biometrics: { hasError: true, support: '' } })
  store.dispatch(actions.getDeviceInfo())
  await settle()
  expect(store.getState()).toMatchObject({
    isAppReady: true,
    info: { firstTime: true, deviceDesc: 'getDeviceName getSystemVersion', deviceId: 'getUniqueId' },
  })
})

test('the app is ready even if the phone’s data can’t be loaded', async () => {
  jest.mocked(phone.getUniqueId).mockRejectedValueOnce(new Error())
  const store = start()
  store.dispatch(actions.getDeviceInfo())
  store.dispatch(actions.getBiometricInfo())
  await settle()
  expect(store.getState()).toMatchObject({
    isAppReady: true,
    info: { deviceId: '' },
    biometrics: { registered: false },
  })
})

test('a language with the other direction restarts the app after a second, and the last selection counts', async () => {
  const store = start()
  store.dispatch(selectLanguage('ar'))
  await jest.advanceTimersByTimeAsync(900)
  store.dispatch(selectLanguage('ar'))
  await jest.advanceTimersByTimeAsync(900)
  expect(restartApp).not.toHaveBeenCalled()
  expect(store.getState().isAppReady).toBe(false)
  await jest.advanceTimersByTimeAsync(100)
  expect(restartApp).toHaveBeenCalledTimes(1)
  expect(setLayoutDirection).toHaveBeenCalledWith(true)
})

test('a language with the same direction needs no restart', async () => {
  const store = start()
  store.dispatch(selectLanguage('en'))
  await jest.advanceTimersByTimeAsync(2000)
  expect(restartApp).not.toHaveBeenCalled()
  expect(currentLanguage()).toBe('en')
  expect(store.getState().initConfig.langReady).toBe(true)
})

test('mobile services, the referrer, and what a reset leaves', async () => {
  const store = start()
  store.dispatch(actions.getAndroidDeviceType())
  store.dispatch(actions.getReferer())
  await settle()
  store.dispatch(requestReset())
  expect(store.getState()).toMatchObject({ androidDeviceType: 'HMS_DEVICE', referer: '', resetCalled: true })
  store.dispatch({ type: 'SIGN_IN_SUCCESS' })
  expect(store.getState().resetCalled).toBe(false)
})
