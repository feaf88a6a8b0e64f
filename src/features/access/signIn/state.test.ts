import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { newPreAuthKeys, readSecrets } from '../../../../sandbox/crypto/keys'
import { settle, startStore } from '../../../../scripts/jest/startStore'
import { authReducer } from '../state'
import { prepareSignInKeys } from './signInKeys'
import { signIn } from './state'

jest.mock('@/core/network/makeNetworkCall', () => ({ makeNetworkCall: jest.fn() }))
jest.mock('@/core/device/phone', () => ({}))
jest.mock('@/core/device/secureStorage', () => ({}))
const network = jest.mocked(makeNetworkCall)

const keys = newPreAuthKeys()
const password = 'Velmora1!'

function start() {
  const states: string[] = []
  const { store } = startStore(authReducer)
  store.subscribe(() => states.push(JSON.stringify(store.getState())))
  return { store, states }
}

beforeEach(() => {
  network.mockReset()
  network.mockImplementation(
    async ({ method }) => ({ data: { data: method === 'GET' ? keys : { authenticated: true } } }) as never,
  )
})

test('the password leaves the phone encrypted and never enters the store', async () => {
  const { store, states } = start()
  store.dispatch(signIn.request({ loginId: 'sara', password }))
  await settle()
  const { data, url } = network.mock.lastCall![0]
  expect({ url, loginId: data.loginId, secrets: readSecrets(data.challengeToken, data.encPassword) }).toEqual({
    url: '/access/sign-in',
    loginId: 'sara',
    secrets: [password],
  })
  expect(store.getState().signIn.response).toEqual({ authenticated: true })
  expect(states.some((state) => state.includes(password) || state.includes(keys.pubKey))).toBe(false)
  expect(JSON.stringify(network.mock.calls)).not.toContain(password)
})

test('without keys no password is sent', async () => {
  network.mockResolvedValueOnce({ data: {} } as never)
  const { store } = start()
  store.dispatch(signIn.request({ loginId: 'sara', password }))
  await settle()
  expect(network).toHaveBeenCalledTimes(1)
  expect(store.getState().signIn.error).toEqual({ errorCode: 'CS-1048' })
})

test('keys that were fetched during the input are used for only one sign-in', async () => {
  const { store } = start()
  prepareSignInKeys()
  prepareSignInKeys()
  await settle()
  const countOfGets = () => network.mock.calls.filter(([{ method }]) => method === 'GET').length
  store.dispatch(signIn.request({ loginId: 'sara', password }))
  await settle()
  expect(countOfGets()).toBe(1)
  store.dispatch(signIn.request({ loginId: 'sara', password }))
  await settle()
  expect(countOfGets()).toBe(2)
})

test('keys that could not be fetched early are fetched again; a second failure ends the sign-in', async () => {
  const { store } = start()
  network.mockRejectedValueOnce({ errorCode: 'E1', errorType: 'API_ERROR' })
  prepareSignInKeys()
  store.dispatch(signIn.request({ loginId: 'sara', password }))
  await settle()
  expect(store.getState().signIn.response).toEqual({ authenticated: true })
  network.mockRejectedValueOnce({ errorCode: 'E2', errorType: 'API_ERROR' })
  store.dispatch(signIn.request({ loginId: 'sara', password }))
  await settle()
  expect(store.getState().signIn.error).toEqual({ errorCode: 'E2', errorType: 'API_ERROR' })
})
