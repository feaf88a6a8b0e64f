import type { UnknownAction } from 'redux'
import { REQUEST_RESET } from '@/core/state/globalActions'
import { type BiometricProfile, unknownBiometrics } from './biometrics'
import type * as creators from './deviceActions'
import type { ReadinessFlags } from './deviceActions'
import { AndroidDeviceType, type DeviceInfo } from './deviceInfo'

type StoredDeviceInfo = Partial<Omit<DeviceInfo, 'firstTime'>> & { firstTime: boolean | ''; sysVersion: string }

/** Whose session the bank has ended, and what happened to their order. */
export type SessionEnd = { user: 'customer' | 'visitor'; order: 'none' | 'lost' | 'refused' | 'unread' }

type DeviceState = {
  biometrics: BiometricProfile
  info: StoredDeviceInfo
  /** The install referrer from the store. */
  referer: string
  isAppReady: boolean
  initConfig: ReadinessFlags
  /** From a reset until the next sign-in. */
  resetCalled: boolean
  /** Shown on the sign-in until a customer has signed in. */
  sessionEnd?: SessionEnd
  androidDeviceType: AndroidDeviceType
}

const initial: DeviceState = {
  biometrics: unknownBiometrics,
  info: { deviceName: '', deviceType: '', sysVersion: '', deviceId: '', firstTime: '' },
  referer: '',
  isAppReady: false,
  initConfig: { biometricReady: false, deviceReady: false, langReady: true },
  resetCalled: false,
  androidDeviceType: AndroidDeviceType.NOT_SET,
}

type Creators = typeof creators
type DeviceAction =
  | ReturnType<Creators[keyof Creators]>
  | { type: 'SELECT_LANGUAGE' }
  | { type: typeof REQUEST_RESET }
  | { type: 'SIGN_IN_SUCCESS' }

/** The phone's data, and whether the app is ready to show its screens. */
export function deviceReducer(state = initial, unknown: UnknownAction): DeviceState {
  const action = unknown as DeviceAction
  switch (action.type) {
    case 'SET_APP_READY_CONFIG': {
      const initConfig = { ...state.initConfig, ...action.setupConfig }
      return { ...state, initConfig, isAppReady: Object.values(initConfig).every(Boolean) }
    }
    case 'SELECT_LANGUAGE':
      return { ...state, isAppReady: false }
    case 'SET_BIOMETRIC_INFO':
      return { ...state, biometrics: { ...state.biometrics, ...action.biometricInfo } }
    case 'SET_DEVICE_INFO':
      return { ...state, info: { ...state.info, ...action.deviceInfo } }
    case 'SET_REFERER':
      return { ...state, referer: action.referer }
    case 'SET_ANDROID_DEVICE_TYPE':
      return { ...state, androidDeviceType: action.payload }
    case REQUEST_RESET:
      return { ...state, resetCalled: true }
    case 'SET_SESSION_END':
      return { ...state, sessionEnd: action.payload }
    case 'SIGN_IN_SUCCESS':
      return { ...state, resetCalled: false, sessionEnd: undefined }
    default:
      return state
  }
}
