import type { UnknownAction } from 'redux'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { newPreAuthKeys, readSecrets } from '../../../../sandbox/crypto/keys'
import { startStore } from '../../../../scripts/jest/startStore'
import { deregistration, registration } from './state'

jest.mock('@/core/network/makeNetworkCall', () => ({ makeNetworkCall: jest.fn() }))
jest.mock('@/core/device/phone', () => ({ getUserAgent: async () => 'a'.repeat(61) }))
jest.mock('@/core/device/secureStorage', () => ({}))

const network = jest.mocked(makeNetworkCall)
/** Returns the actions that follow the request. */
const work = async (action: UnknownAction) => {
  const { after, sent } = startStore(() => ({}))
  await after(action)
  return sent.slice(1)
}
const bodyOf = (url: string) => network.mock.calls.find(([request]) => request.url === url)?.[0].data

beforeEach(() => {
  network.mockReset()
  network.mockImplementation(
    async ({ method }) => ({ data: { data: method === 'GET' ? newPreAuthKeys() : {} } }) as never,
  )
})

test('a phone is registered by a secret that only the bank can read', async () => {
  const phone = { deviceId: 'id', deviceName: 'Pearl 9', deviceType: 'Android' }
  const sent = await work(registration.request({ ...phone, hashedCif: 'cif', secret: 'the secret' }))
  const { challengeToken, encBiometricPIN, ...body } = bodyOf(Endpoints.BIOMETRIC_REGISTER_ENDPOINT)
  expect(body).toEqual({
    deviceId: expect.stringMatching(/^id.{16}$/),
    deviceAgent: 'a'.repeat(60),
    deviceDesc: 'Pearl 9 Android',
    deviceName: 'Pearl 9',
    deviceType: 'Android',
    identifier: 'cif',
  })
  expect(readSecrets(challengeToken, encBiometricPIN)).toEqual(['the secret'])
  expect(sent).toEqual([{ type: 'BIOMETRIC_REGISTER_SUCCESS', payload: { data: {} } }])
})

test('without keys nothing is registered', async () => {
  network.mockRejectedValue({ errorCode: 'CS-5000' })
  expect(await work(registration.request({ secret: 'the secret' }))).toMatchObject([
    { type: 'BIOMETRIC_REGISTER_FAILURE', payload: { errorCode: 'CS-5000' } },
  ])
  expect(network).toHaveBeenCalledTimes(1)
})

test.each([
  [{ deviceId: 'id', reason: 'lost' }, /^id.{16}$/],
  [{ deviceId: 'id', reason: 'lost', ignore: true }, /^id$/],
])('%j ends the registration of the right device', async (device, id) => {
  await work(deregistration.request(device))
  expect(bodyOf(Endpoints.BIOMETRIC_UNREGISTER_ENDPOINT)).toEqual({
    deviceId: expect.stringMatching(id),
    reason: 'lost',
  })
})
