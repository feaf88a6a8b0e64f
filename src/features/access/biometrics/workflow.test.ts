import { runSaga, type Saga } from 'redux-saga'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { newPreAuthKeys, readSecrets } from '../../../../sandbox/crypto/keys'
import { deRegisterBiometric, registerBiometric } from './state'
import { registerWorker, unregisterWorker } from './workflow'

jest.mock('@/core/network/makeNetworkCall', () => ({ makeNetworkCall: jest.fn() }))
jest.mock('@/core/device/phone', () => ({}))
jest.mock('@/core/device/secureStorage', () => ({}))

const network = jest.mocked(makeNetworkCall)
const work = async (worker: Saga, action: object) => {
  const sent: object[] = []
  await runSaga({ dispatch: (one: object) => sent.push(one) }, worker, action as never).toPromise()
  return sent
}
const bodyOf = (url: string) => network.mock.calls.find(([request]) => request.url === url)?.[0].data

beforeEach(() => {
  network.mockReset()
  network.mockImplementation(
    async ({ method }) => ({ data: { data: method === 'GET' ? newPreAuthKeys() : {} } }) as never,
  )
})

test('a phone is registered by a secret that only the bank can read', async () => {
  const agent = 'a'.repeat(61)
  const phone = { deviceId: 'id', deviceAgent: agent, deviceName: 'Pearl 9', deviceType: 'Android' }
  const sent = await work(registerWorker, registerBiometric({ ...phone, hashedCif: 'cif', secret: 'the secret' }))
  const { challengeToken, encBiometricPIN, ...body } = bodyOf(Endpoints.BIOMETRIC_REGISTER_ENDPOINT)
  expect(body).toEqual({
    deviceId: expect.stringMatching(/^id.{16}$/),
    deviceAgent: agent.slice(1),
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
  expect(await work(registerWorker, registerBiometric({ secret: 'the secret' }))).toEqual([
    { type: 'BIOMETRIC_REGISTER_FAILURE', payload: { errorCode: 'CS-5000' } },
  ])
  expect(network).toHaveBeenCalledTimes(1)
})

test.each([
  [{ deviceId: 'id', reason: 'lost' }, /^id.{16}$/],
  [{ deviceId: 'id', reason: 'lost', ignore: true }, /^id$/],
])('%j ends the registration of the right device', async (device, id) => {
  await work(unregisterWorker, deRegisterBiometric(device))
  expect(bodyOf(Endpoints.BIOMETRIC_UNREGISTER_ENDPOINT)).toEqual({
    deviceId: expect.stringMatching(id),
    reason: 'lost',
  })
})
