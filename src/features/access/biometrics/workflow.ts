import { all, call, put, takeLatest } from 'redux-saga/effects'
import { getDevicePublishId } from '@/core/device/deviceInfo'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { fetchPreAuth, type PreAuthData } from '@/core/session/preAuth'
import type { SignInRequest } from '@/core/session/sessionActions'
import { getErrorDetails } from '@/core/utils/errorTexts'
import {
  type BiometricDeregistration,
  type BiometricRegistration,
  deRegisterBiometric,
  deRegisterBiometricFailure,
  deRegisterBiometricSuccess,
  registerBiometric,
  registerBiometricFailure,
  registerBiometricSuccess,
} from './state'

/** The bank's field for the user agent is no longer. */
const AGENT_LENGTH = 60

const post = (url: string, data: object) => makeNetworkCall<{ data?: unknown }>({ method: 'POST', url, data })

const registrationRequest = async (
  {
    deviceId = '',
    deviceAgent = '',
    deviceName = '',
    deviceType = '',
    hashedCif = '',
    secret = '',
  }: BiometricRegistration,
  keys: PreAuthData,
) => {
  const { useKeys } = await import('@/core/crypto/useKeys')
  const { challengeToken, encPassword } = useKeys(secret, keys)
  return {
    deviceId: getDevicePublishId(deviceId),
    deviceAgent: deviceAgent.slice(0, AGENT_LENGTH),
    deviceDesc: `${deviceName} ${deviceType}`,
    deviceType,
    deviceName,
    challengeToken,
    encBiometricPIN: encPassword,
    identifier: hashedCif,
  }
}

/** Fetches fresh keys for the device's secret, which leaves the phone encrypted only. */
export async function register(registration: BiometricRegistration) {
  const { data: body } = await fetchPreAuth({ payload: { type: 'BIO' } })
  return post(Endpoints.BIOMETRIC_REGISTER_ENDPOINT, await registrationRequest(registration, body.data))
}

export const unregister = ({ deviceId, ignore = false, ...rest }: BiometricDeregistration) =>
  post(Endpoints.BIOMETRIC_UNREGISTER_ENDPOINT, {
    ...rest,
    deviceId: ignore ? deviceId : getDevicePublishId(deviceId),
  })

export const signin = (request: Extract<SignInRequest, { authType: 'BIO' }>) =>
  post(Endpoints.BIOMETRIC_SIGNIN_ENDPOINT, request)

type Answer = Awaited<ReturnType<typeof post>>

export function* registerWorker({ payload }: ReturnType<typeof registerBiometric>): Generator<unknown, void, Answer> {
  try {
    const { data: body } = yield call(register, payload)
    yield put(registerBiometricSuccess(body))
  } catch (error) {
    yield put(registerBiometricFailure(getErrorDetails(error)))
  }
}

export function* unregisterWorker({
  payload,
}: ReturnType<typeof deRegisterBiometric>): Generator<unknown, void, Answer> {
  try {
    const { data: body } = yield call(unregister, payload)
    yield put(deRegisterBiometricSuccess(body.data))
  } catch (error) {
    yield put(deRegisterBiometricFailure(getErrorDetails(error)))
  }
}

export function* watchBiometric() {
  yield all([takeLatest(registerBiometric, registerWorker), takeLatest(deRegisterBiometric, unregisterWorker)])
}
