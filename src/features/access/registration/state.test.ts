import { newDitKeys, newPreAuthKeys, readSecrets } from '../../../../sandbox/crypto/keys'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall, type NetworkRequest } from '@/core/network/makeNetworkCall'
import { startStore } from '../../../../scripts/jest/startStore'
import { passwordReset, temporaryReplacement } from '../recovery/state'
import { authReducer } from '../state'
import { CheckUserType, userCreation, userExists, userNameAvailability } from './state'

jest.mock('@/core/device/phone', () => ({}))
jest.mock('@/core/device/secureStorage', () => ({}))
jest.mock('@/core/network/makeNetworkCall', () => ({ makeNetworkCall: jest.fn() }))
const call = jest.mocked(makeNetworkCall)

/** Returns the requests to the bank, without those for keys, and the dispatched actions. */
function start(respond: (request: NetworkRequest) => unknown = () => 'OK') {
  const requests: NetworkRequest[] = []
  call.mockImplementation(async (request) => {
    const dataOf = () => {
      if (request.url === Endpoints.DIT_API_ENDPOINT) return newDitKeys()
      if (request.url?.includes('pre-auth')) return newPreAuthKeys()
      requests.push(request)
      return respond(request)
    }
    return { data: { status: 'success', data: dataOf() } } as never
  })
  const { store, sent: actions } = startStore(authReducer)
  return { requests, actions, dispatch: store.dispatch }
}
const settle = () => new Promise((resolve) => setTimeout(resolve, 20))

test('a card identifies a customer, and its numbers are sent encrypted', async () => {
  const { requests, dispatch } = start()
  dispatch(userExists.request({ identifier: '4100000', username: 'sara' }))
  dispatch(userExists.request({ cardNumber: '4000', cvv: '123', dob: '1990-06-15' }))
  await settle()
  const [byAccount, byCard] = requests
  expect(byAccount).toMatchObject({ url: Endpoints.CHECK_USER_EXIST_ACC_CIF, data: { identifier: '4100000' } })
  expect(byCard).toMatchObject({ url: Endpoints.CHECK_USER_EXIST, data: { dob: '1990-06-15', dpPublicKeyIndex: '1' } })
  const { cardNumber, cvv, dpRandomNumber } = byCard!.data
  expect([cardNumber, cvv].map((sent) => readSecrets(dpRandomNumber, sent))).toEqual([['4000'], ['123']])
})

test('the result of a customer check is stored in three slices', () => {
  const { authUser, authUserCard, signUp } = authReducer(undefined, { type: 'CHECK_USER_EXIST_SUCCESS', payload: 1 })
  expect([authUser, authUserCard, signUp.checkExist].map(({ response }) => response)).toEqual([1, 1, 1])
})

test('passwords are always sent encrypted', async () => {
  const { requests, dispatch } = start()
  const password = 'Velmora1!'
  dispatch(passwordReset.request({ identifier: 'id', password }))
  dispatch(temporaryReplacement.request({ username: 'nadia', keyCred: password, tncVersion: '' }))
  dispatch(userCreation.request({ username: 'nadia', password, identifier: 'id' } as never))
  await settle()
  expect(requests.map(({ data }) => Object.keys(data))).toEqual([
    ['identifier', 'encPassword', 'challengeToken'],
    ['newUsername', 'encPassword', 'challengeToken'],
    ['username', 'identifier', 'password', 'challengeToken'],
  ])
  const read = requests.map(({ data }) => readSecrets(data.challengeToken, data.encPassword ?? data.password))
  expect(read).toEqual([[password], [password], [password]])
})

test('without keys nothing is sent, and the request has failed', async () => {
  const { requests, actions, dispatch } = start()
  call.mockRejectedValue({ errorCode: 'CS-1', errorType: 'API_ERROR' })
  dispatch(passwordReset.request({ identifier: 'id', password: 'Velmora1!' }))
  await settle()
  expect(requests).toEqual([])
  expect(actions).toContainEqual(
    expect.objectContaining(passwordReset.failure({ errorCode: 'CS-1', reportedType: 'API_ERROR' })),
  )
})

test('during the input, a name is checked at most once a second, and the last one always', async () => {
  jest.useFakeTimers()
  const { requests, dispatch } = start()
  for (const username of ['nadia', 'nadia.', 'nadia.h', 'nadia.ha'])
    dispatch(userNameAvailability.request({ username, checkUserType: CheckUserType.VOL }))
  await jest.advanceTimersByTimeAsync(1500)
  jest.useRealTimers()
  expect(requests.map(({ url }) => atob(decodeURIComponent(url!.split('/').at(-1)!)))).toEqual(['nadia', 'nadia.ha'])
})
