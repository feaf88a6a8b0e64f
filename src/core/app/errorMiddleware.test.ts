import type { UnknownAction } from 'redux'
import * as navigation from '@/core/navigation/navigationService'
import { ROUTE_CMN_MESSAGE, ROUTE_LIMIT_ERROR_SCREEN, ROUTE_REDIRECT_HANDLER } from '@/core/navigation/routeNames'
import { hasSentOrder, isScreenWaitingForOrder } from '@/core/navigation/leaveGuard'
import { post } from '@/core/network/requests'
import { isLoggedIn, setCasaToken, setToken } from '@/core/network/tokens'
import { defineOrder } from '@/core/state/defineRequest'
import { isOrderOpen } from '@/core/state/requestMiddleware'
import { errorMiddleware } from './errorMiddleware'

jest.mock('@/core/navigation/navigationService', () => ({
  isSignInComplete: () => true,
  isOutcomeInFront: jest.fn(),
  navigate: jest.fn(),
  navWithReset: jest.fn(),
  goToTopOfStack: jest.fn(),
}))
jest.mock('@/core/navigation/leaveGuard', () => ({ hasSentOrder: jest.fn(), isScreenWaitingForOrder: jest.fn() }))
jest.mock('@/core/state/requestMiddleware', () => ({ isOrderOpen: jest.fn() }))

const { isOutcomeInFront, navigate, navWithReset } = jest.mocked(navigation)

/** The actions that reach the reducers. */
function pass(action: UnknownAction, resetCalled = false) {
  const received: UnknownAction[] = []
  const api = { getState: () => ({ device: { resetCalled } }), dispatch: jest.fn() }
  errorMiddleware(api)((one) => received.push(one as UnknownAction))(action)
  return received
}

beforeEach(() => jest.clearAllMocks())

const failure = (payload: unknown) => ({ type: 'TRANSFER_FAILURE', payload })
const ended = failure({ loading: false })
const recorded = (errorCode: string, errorDesc: string, errorType = '') =>
  expect.objectContaining({ payload: { errorCode, errorDesc, errorType, errorURIPath: '' } })

test.each<[string, UnknownAction, unknown[]]>([
  ['an action that is no failure', { type: 'LIST_OF_ERRORS', payload: {} }, [{ type: 'LIST_OF_ERRORS', payload: {} }]],
  ['a payload that is a text', failure('timeout'), [failure('timeout')]],
  ['nothing known of the error', failure({ errorCode: null }), [failure({ errorCode: null })]],
  ['an error without a type', failure({}), [recorded('', 'Something went wrong'), failure({})]],
  [
    'an error of the bank',
    failure({ errorCode: 'E1', errorType: 'API_ERROR', message: 'No' }),
    [
      recorded('E1', 'No', 'API_ERROR'),
      { type: 'ERROR_FOUND', payload: { errorDescription: 'No', errorCode: 'E1' } },
      failure({ errorCode: 'E1', errorType: 'API_ERROR', message: 'No' }),
    ],
  ],
])('passes on %s', (_case, action, expected) => {
  expect(pass(action)).toEqual(expected)
  expect(navigate).not.toHaveBeenCalled()
})

test.each([
  ['AE07 0331 0150 0012 3401 is closed after 3 attempts', 'AE* is closed after 3 attempts'],
  ['+971 50 123 4567 and sara@bank.example are taken', '+* and * are taken'],
])('reports where and why a request failed, without personal data: %s', (message, errorDesc) => {
  const [reported] = pass(failure({ errorCode: 'E1', message, uriPath: '/v2/accounts/1015000123401/limits' }))
  expect(reported).toMatchObject({ payload: { errorCode: 'E1', errorDesc, errorURIPath: '/v2/accounts/*/limits' } })
})

test.each([
  [{ errorCode: 'DL-1300', errorType: 'API_ERROR' }, ROUTE_LIMIT_ERROR_SCREEN],
  [{ errorType: 'GLOBAL_NETWORK_ERROR' }, ROUTE_CMN_MESSAGE],
  [{ errorType: 'GLOBAL_SERVER_ERROR' }, ROUTE_CMN_MESSAGE],
])('%o only ends the loading state, and opens an error page', (payload, route) => {
  expect(pass(failure(payload)).at(-1)).toEqual(ended)
  expect(navigate).toHaveBeenCalledWith(route, expect.anything())
})

test('when the session ends, only the first failed request opens the redirect screen', () => {
  setToken({ headers: { 'x-auth-token': 'token' } } as never)
  expect(pass(failure({ errorType: 'UNAUTHORIZED' })).at(-1)).toEqual(ended)
  expect(isLoggedIn()).toBe(false)
  pass(failure({ errorType: 'UNAUTHORIZED' }), true)
  expect(navWithReset.mock.calls).toEqual([[{}, ROUTE_REDIRECT_HANDLER]])
})

test('an application that expires after a sign-out opens the redirect screen', () => {
  setCasaToken({ headers: { 'x-casa-auth-token': 'token' } })
  pass(failure({ errorType: 'UNAUTHORIZED' }), true)
  expect(navWithReset).toHaveBeenCalledWith({}, ROUTE_REDIRECT_HANDLER)
})

test('HTTP 401 after a sign-out shows a message if the customer is waiting for the response', () => {
  pass({ type: 'SIGN_IN_FAILURE', payload: { errorType: 'UNAUTHORIZED' }, isAwaited: true }, true)
  expect(navWithReset).not.toHaveBeenCalled()
  expect(navigate).toHaveBeenCalledWith(ROUTE_CMN_MESSAGE, expect.anything())
})

defineOrder('PAYMENT', () => post('/pay'))

test.each([
  ['the session check, while nobody waits for an order', 'SESSION_FAILURE', false, true, 'none'],
  ['the session check, while a payment is pending', 'SESSION_FAILURE', true, true, 'lost'],
  ['an order that the app sends automatically, while another one is pending', 'PAYMENT_FAILURE', true, true, 'lost'],
  ['the payment itself', 'PAYMENT_FAILURE', true, false, 'refused'],
  ['a read, while the result of a payment is being prepared', 'TRANSFER_FAILURE', true, false, 'unread'],
  ['the sign-in', 'SIGN_IN_FAILURE', true, false, 'none'],
])('the session ends with the response to %s', (_case, type, isAwaited, isOpen, order) => {
  jest.mocked(hasSentOrder).mockReturnValue(order === 'unread')
  jest.mocked(isScreenWaitingForOrder).mockReturnValue(isAwaited)
  jest.mocked(isOrderOpen).mockReturnValue(isOpen)
  expect(pass({ type, payload: { errorType: 'UNAUTHORIZED' } })).toContainEqual({
    type: 'SET_SESSION_END',
    payload: { user: 'customer', order },
  })
})

test('an outcome that is shown when the session ends counts as unread', () => {
  jest.mocked(isScreenWaitingForOrder).mockReturnValue(false)
  isOutcomeInFront.mockReturnValueOnce(true)
  expect(pass(failure({ errorType: 'UNAUTHORIZED' }))).toContainEqual({
    type: 'SET_SESSION_END',
    payload: { user: 'customer', order: 'unread' },
  })
})
