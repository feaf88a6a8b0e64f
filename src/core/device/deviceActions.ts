import type { BiometricProfile } from './biometrics'
import type { AndroidDeviceType, DeviceInfo } from './deviceInfo'
import type { SessionEnd } from './deviceReducer'

export type ReadinessFlags = { biometricReady: boolean; deviceReady: boolean; langReady: boolean }

export const setupAppReadiness = (setupConfig: Partial<ReadinessFlags>) =>
  ({ type: 'SET_APP_READY_CONFIG', setupConfig }) as const
export const setBiometricInfo = (biometricInfo: Partial<BiometricProfile>) =>
  ({ type: 'SET_BIOMETRIC_INFO', biometricInfo }) as const
export const setDeviceInfo = (deviceInfo: Partial<DeviceInfo>) => ({ type: 'SET_DEVICE_INFO', deviceInfo }) as const
export const setReferer = (referer: string) => ({ type: 'SET_REFERER', referer }) as const
export const setAndroidDeviceType = (payload: AndroidDeviceType) =>
  ({ type: 'SET_ANDROID_DEVICE_TYPE', payload }) as const

export const setSessionEnd = (payload: SessionEnd) => ({ type: 'SET_SESSION_END', payload }) as const

export const getReferer = () => ({ type: 'GET_REFERER' }) as const
export const getBiometricInfo = () => ({ type: 'GET_BIOMETRIC_INFO' }) as const
export const getDeviceInfo = () => ({ type: 'GET_DEVICE_INFO' }) as const
export const getAndroidDeviceType = () => ({ type: 'GET_ANDROID_DEVICE_TYPE' }) as const
