import { type DeviceInfo, getDeviceAgent, getDevicePublishId } from '@/core/device/deviceInfo'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'
import { requestFamily } from '@/core/state/requestState'
import { encryptPassword } from '../registration/encryptPassword'

export type BiometricRegistrationRequest = Partial<Pick<DeviceInfo, 'deviceId' | 'deviceName' | 'deviceType'>> & {
  hashedCif?: string
  secret?: string
}

type BiometricDeregistration = {
  deviceId: string
  /** `deviceId` already has the form in which the bank stores it, and isn't converted. */
  ignore?: boolean
  [field: string]: unknown
}

/** The bank's limit for `deviceAgent`. */
const AGENT_LENGTH = 60

async function register({
  deviceId = '',
  deviceName = '',
  deviceType = '',
  hashedCif = '',
  secret = '',
}: BiometricRegistrationRequest) {
  const { challengeToken, encPassword } = await encryptPassword(secret, 'BIO')
  return post(Endpoints.BIOMETRIC_REGISTER_ENDPOINT, {
    deviceId: getDevicePublishId(deviceId),
    deviceAgent: (await getDeviceAgent().catch(() => '')).slice(0, AGENT_LENGTH),
    deviceDesc: `${deviceName} ${deviceType}`,
    deviceType,
    deviceName,
    challengeToken,
    encBiometricPIN: encPassword,
    identifier: hashedCif,
  })
}

const unregister = ({ deviceId, ignore = false, ...rest }: BiometricDeregistration) =>
  post(Endpoints.BIOMETRIC_UNREGISTER_ENDPOINT, {
    ...rest,
    deviceId: ignore ? deviceId : getDevicePublishId(deviceId),
  })

export const registration = defineOrder<BiometricRegistrationRequest, unknown>('BIOMETRIC_REGISTER', register, {
  types: { request: 'BIOMETRIC_REGISTER' },
  whole: true,
  needsBody: true,
})

export const deregistration = defineOrder<BiometricDeregistration, unknown>('BIOMETRIC_DEREGISTER', unregister, {
  types: { request: 'BIOMETRIC_DEREGISTER' },
})

export const signin = requestFamily<object, unknown>('BIOMETRIC_SIGNIN', { request: 'BIOMETRIC_SIGNIN' })
