import { Platform } from 'react-native'
import type { UnknownAction } from 'redux'
import type { setBiometricInfo } from '@/core/device/deviceActions'
import { defineAction } from '@/core/state/requestState'
import type { VevoInitErrors, VevoStatus } from './vevoEnums'

const isAndroid = Platform.OS === 'android'
const noSteps = { initSdk: false, gotDfp: false, setAuthToken: false, gotWalletState: false }

const initial = {
  vevoStatus: 'NOT_SET' as VevoStatus,
  initError: false,
  initErrorReason: 'ERROR_NOT_SET' as VevoInitErrors,
  initVevoConfig: {
    biometricSupportedDevice: false,
    biometricRegistered: false,
    androidOsAbove23: !isAndroid || Number(Platform.Version) > 23,
    androidPhoneStatePermission: !isAndroid,
    ...noSteps,
  },
}

export type InitVevoConfig = typeof initial.initVevoConfig

export function getVevoStatus(flags: InitVevoConfig): VevoStatus {
  if (!flags.androidOsAbove23) return 'NOT_ALLOWED'
  if (!flags.biometricSupportedDevice) return 'NOT_BIOMETRIC_DEVICE'
  if (!flags.biometricRegistered) return 'BIOMETRIC_NOT_REGISTERED'
  return Object.values(flags).every(Boolean) ? 'ALLOWED' : 'NOT_SET'
}

export const setVevoStatusConfig = defineAction<Partial<InitVevoConfig>>('SET_VEVO_STATUS_CONFIG')
export const setInitError = defineAction<VevoInitErrors>('SET_INIT_ERROR')
/** Restarts the wallet the next time that its tab is focused. */
export const resetInitError = defineAction('RESET_INIT_ERROR')

export function vevoInitReducer(state = initial, action: UnknownAction): typeof initial {
  const before = state.initVevoConfig
  const withFlags = (flags: Partial<InitVevoConfig>) => {
    const initVevoConfig = { ...before, ...flags }
    return { ...state, initVevoConfig, vevoStatus: getVevoStatus(initVevoConfig) }
  }
  if (setVevoStatusConfig.match(action)) return withFlags(action.payload)
  if (action.type === 'SET_BIOMETRIC_INFO') {
    // After a registration, the action contains only `registered`.
    const { biometricInfo } = action as ReturnType<typeof setBiometricInfo>
    return withFlags({
      biometricSupportedDevice: (biometricInfo.hasHardware ?? before.biometricSupportedDevice) === true,
      biometricRegistered: (biometricInfo.registered ?? before.biometricRegistered) === true,
    })
  }
  if (setInitError.match(action)) return { ...state, initError: true, initErrorReason: action.payload }
  if (resetInitError.match(action))
    return { ...initial, vevoStatus: state.vevoStatus, initVevoConfig: { ...before, ...noSteps } }
  return state
}
