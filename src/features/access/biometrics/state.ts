import type { DeviceInfo } from '@/core/device/deviceInfo'
import { requestFamily } from '@/core/state/requestState'

export type BiometricRegistration = Partial<
  Pick<DeviceInfo, 'deviceId' | 'deviceAgent' | 'deviceName' | 'deviceType'>
> & {
  hashedCif?: string
  secret?: string
}

export type BiometricDeregistration = {
  deviceId: string
  /** The id is already the one that the bank knows the device by. */
  ignore?: boolean
  [field: string]: unknown
}

export const registration = requestFamily<BiometricRegistration, unknown>('BIOMETRIC_REGISTER', {
  request: 'BIOMETRIC_REGISTER',
})
export const {
  request: registerBiometric,
  success: registerBiometricSuccess,
  failure: registerBiometricFailure,
  clear: registerBiometricClear,
} = registration

export const deregistration = requestFamily<BiometricDeregistration, unknown>('BIOMETRIC_DEREGISTER', {
  request: 'BIOMETRIC_DEREGISTER',
})
export const {
  request: deRegisterBiometric,
  success: deRegisterBiometricSuccess,
  failure: deRegisterBiometricFailure,
  clear: deRegisterBiometricClear,
} = deregistration

export const signin = requestFamily<object, unknown>('BIOMETRIC_SIGNIN', { request: 'BIOMETRIC_SIGNIN' })
export const { request: signIn, success: signInSuccess, failure: signInFailure, clear: signInClear } = signin
