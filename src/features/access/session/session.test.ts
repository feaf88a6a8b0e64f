import { type UnknownAction } from 'redux'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { clearAuth, isApplying, isLoggedIn } from '@/core/network/tokens'
import {
  quickBalance,
  requestQuickBalanceAccount,
  requestQuickBalanceAccountClear,
} from '@/core/session/sessionActions'
import { AppStateActions } from '@/core/state/appState'
import { settle, startStore } from '../../../../scripts/jest/startStore'
import appStateSessionWorkflow, { isLoaderDataCacheValid, sessionExtend, watchExtendSession } from './workflow'
import { signoutRequest } from './signout'

jest.mock('@/core/network/makeNetworkCall', () => ({ makeNetworkCall: jest.fn() }))
jest.mock('@/core/network/tokens', () => ({
  isApplying: jest.fn(),
  isLoggedIn: jest.fn(),
  clearAuth: jest.fn(),
  followSession: () => () => false,
}))
jest.mock('@/core/device/deviceActions', () => ({ getBiometricInfo: () => ({ type: 'GET_BIOMETRIC_INFO' }) }))
const network = jest.mocked(makeNetworkCall)

const hours = (count: number) => Date.now() - count * 3_600_000

/** Returns the actions that follow the given one. */
async function actionsAfter(action: UnknownAction, { fetched = hours(1), balances = {} } = {}) {
  const state = { app: { setup: { lastLoaderFetchTime: fetched } }, auth: { quickBalance: balances } }
  const { after, sent } = startStore(() => state, appStateSessionWorkflow, watchExtendSession)
  await after(action)
  return sent.slice(1)
}
const typesOf = (actions: UnknownAction[]) =>
  actions.map(({ type }) => type).filter((type) => !type.endsWith('_SUCCESS'))

const checks = [
  'REQUEST_APP_TRACKING_PERMISSION',
  'CLEAR_MAINTENANCE_CHECK',
  'REQUEST_MAINTENANCE_CHECK',
  'GET_BIOMETRIC_INFO',
  'CHECK_APP_UPDATE',
]

/** The session check is sent after the maintenance check. */
const failSessionCheck = (failure: object) =>
  network.mockResolvedValueOnce({ data: {} } as never).mockRejectedValueOnce(failure)

beforeEach(() => {
  jest.clearAllMocks()
  network.mockResolvedValue({ data: {} } as never)
})

test.each([
  ['no session', false, undefined, ['VALIDATED_SESSION'], 0],
  ['a valid session', true, undefined, ['VALIDATED_SESSION'], 1],
  ['an expired session', true, { errorType: 'UNAUTHORIZED' }, ['SESSION_FAILURE'], 1],
])('returning to the foreground with %s', async (_case, signedIn, failure, outcome, calls) => {
  jest.mocked(isLoggedIn).mockReturnValue(signedIn)
  if (failure) failSessionCheck(failure)
  const actions = await actionsAfter({ type: AppStateActions.FOREGROUND })
  expect(typesOf(actions)).toEqual([...checks, ...outcome])
  expect(network).toHaveBeenCalledTimes(1 + calls)
})

test.each([
  [{ errorType: 'GLOBAL_NETWORK_ERROR' }, undefined],
  [{ errorType: 'UNAUTHORIZED' }, 'UNAUTHORIZED'],
])('a failed session check (%j) leaves the page only if the session has expired', async (failure, errorType) => {
  jest.mocked(isLoggedIn).mockReturnValue(true)
  failSessionCheck(failure)
  const actions = await actionsAfter({ type: AppStateActions.FOREGROUND })
  expect(
    (actions.find(({ type }) => type === 'SESSION_FAILURE') as { payload?: { errorType?: string } }).payload?.errorType,
  ).toBe(errorType)
})

test('a sign-in animation is dropped when it is six hours old', async () => {
  expect([hours(5.98), hours(6), null].map(isLoaderDataCacheValid)).toEqual([true, false, false])
  const actions = await actionsAfter({ type: AppStateActions.FOREGROUND }, { fetched: hours(6) })
  expect(typesOf(actions)[0]).toBe('CLEAR_SIGNIN_LOADER')
})

test('leaving the app ends quick balance, but no signed-in session and no application', async () => {
  const leave = { type: AppStateActions.BACKGROUND }
  expect(typesOf(await actionsAfter(leave))).toEqual(['CLEAR_VALIDATED_SESSION'])
  expect(clearAuth).not.toHaveBeenCalled()
  for (const balances of [{ response: { data: {} } }, { loading: true }])
    expect(typesOf(await actionsAfter(leave, { balances }))).toEqual([
      'CLEAR_REQUEST_QUICK_BALANCE',
      'REQUEST_QUICK_BALANCE_ACCOUNTS_CLEAR',
      'SIGN_OUT_REQUEST',
      'SIGN_IN_CLEAR',
      'CLEAR_VALIDATED_SESSION',
    ])
  expect(clearAuth).toHaveBeenCalledTimes(2)
  jest.mocked(isApplying).mockReturnValueOnce(true)
  expect(typesOf(await actionsAfter(leave, { balances: { response: { data: {} } } }))).toEqual([
    'CLEAR_VALIDATED_SESSION',
  ])
})

test('balances that arrive after quick balance was closed are dropped', async () => {
  const { store } = startStore(quickBalance.reducer)
  store.dispatch(requestQuickBalanceAccount('device'))
  store.dispatch(requestQuickBalanceAccountClear())
  await settle()
  expect(store.getState().response).toBeNull()
  store.dispatch(requestQuickBalanceAccount('device'))
  await settle()
  expect(store.getState().response).toEqual({})
})

test('extending a session dispatches no further action, even if it fails', async () => {
  network.mockRejectedValueOnce({ errorType: 'UNAUTHORIZED' })
  expect(await actionsAfter(sessionExtend())).toEqual([])
  expect(network).toHaveBeenCalledTimes(1)
})

test.each([
  [{ data: { userLoggedOut: true } }, true],
  [{}, false],
])('the bank’s response to a sign-out %j', async (data, userLoggedOut) => {
  network.mockResolvedValueOnce({ data } as never)
  expect(await actionsAfter(signoutRequest())).toEqual([{ type: 'SIGN_OUT_SUCCESS', payload: { userLoggedOut } }])
})

test('a sign-out without a connection shows no error', async () => {
  network.mockRejectedValueOnce({ errorCode: '', errorType: 'GLOBAL_NETWORK_ERROR' })
  const [failure] = await actionsAfter(signoutRequest())
  expect(failure).toEqual({
    type: 'SIGN_OUT_FAILURE',
    payload: { errorCode: '', reportedType: 'GLOBAL_NETWORK_ERROR', isUnheard: true },
  })
})
