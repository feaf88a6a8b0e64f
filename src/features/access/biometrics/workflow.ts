import { all, takeLatest } from 'redux-saga/effects'
import { getDevicePublishId } from '@/core/device/deviceInfo'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { fetchPreAuth } from '@/core/session/preAuth'
import type { SignInRequest } from '@/core/session/sessionActions'
import { requestWorker } from '@/core/state/requestWorkflow'
import { type BiometricDeregistration, type BiometricRegistration, deregistration, registration } from './state'

/** The bank's field for the user agent is no longer. */
const AGENT_LENGTH = 60

/** Fetches fresh keys for the device's secret, which leaves the phone encrypted only. */
export async function register({
  deviceId = '',
  deviceAgent = '',
  deviceName = '',
  deviceType = '',
  hashedCif = '',
  secret = '',
}: BiometricRegistration) {
  const { data: keys } = await fetchPreAuth({ payload: { type: 'BIO' } })
  const { useKeys } = await import('@/core/crypto/useKeys')
  const { challengeToken, encPassword } = useKeys(secret, keys.data)
  return post(Endpoints.BIOMETRIC_REGISTER_ENDPOINT, {
    deviceId: getDevicePublishId(deviceId),
    deviceAgent: deviceAgent.slice(0, AGENT_LENGTH),
    deviceDesc: `${deviceName} ${deviceType}`,
    deviceType,
    deviceName,
    challengeToken,
    encBiometricPIN: encPassword,
    identifier: hashedCif,
  })
}

export const unregister = ({ deviceId, ignore = false, ...rest }: BiometricDeregistration) =>
  post(Endpoints.BIOMETRIC_UNREGISTER_ENDPOINT, {
    ...rest,
    deviceId: ignore ? deviceId : getDevicePublishId(deviceId),
  })

export const signin = (request: Extract<SignInRequest, { authType: 'BIO' }>) =>
  post(Endpoints.BIOMETRIC_SIGNIN_ENDPOINT, request)

export const registerWorker = requestWorker(registration, register, { whole: true })
export const unregisterWorker = requestWorker(deregistration, unregister)

export function* watchBiometric() {
  yield all([takeLatest(registration.request, registerWorker), takeLatest(deregistration.request, unregisterWorker)])
}
