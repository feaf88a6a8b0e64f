import { screen } from '@testing-library/react-native'
import { setBiometricInfo } from '@/core/device/deviceActions'
import { makeNetworkCall } from '@/core/network/makeNetworkCall'
import { clearAuth, setToken } from '@/core/network/tokens'
import { sendRequest } from '@/core/state/defineRequest'
import { logoutFulfilled } from '@/core/state/globalActions'
import { renderScreen } from '../../../scripts/jest/renderScreen'
import { startStore } from '../../../scripts/jest/startStore'
import { getCombinedTransactionsData } from './dashboard/history'
import { getVevoSdkErrorInfo } from './sdk/errorCodes'
import { setVevoStatusConfig } from './sdk/init'
import { blockVevoWallet, getVevoTnc, payByQrCodeVevo } from './sdk/requests'
import { signIn, startSdk, watchWalletSession } from './sdk/session'
import type { WalletTransaction } from './sdk/types'
import { vevoSdk } from './sdk/vevoSdk'
import {
  getAutoTopUpSettings,
  getJwtTokenForVevo,
  getVevoRegistrationDetails,
  getVevoTopUpSourceAccounts,
  saveVevoRegistrationDetails,
} from './shared/channel'
import VevoInitScreen, { OwnWallet } from './start/screens/VevoInitScreen'
import { vevoReducer } from './state'

// Uses the module of a release build instead of the sandbox's.
jest.mock('./sdk/nativeModule', () => jest.requireActual('./sdk/nativeModule.ts'))
jest.mock('@/core/network/makeNetworkCall')

beforeEach(async () => {
  jest.spyOn(vevoSdk, 'setAuthToken').mockResolvedValue(true)
  await signIn('token')
})
afterEach(() => jest.restoreAllMocks())

function start() {
  const { store, sent, after } = startStore(vevoReducer)
  const reported = () => sent.filter(({ type }) => type === 'SET_ANALYTICS_ERROR').map(({ payload }) => payload)
  return { store, after, reported }
}

test.each([
  ['INVALID_BENEFICIARY', false, 'vevo.sdkErrors.walletNotFound.title'],
  ['INVALID_MOBILE_NUMBER', false, 'vevo.sdkErrors.genericPayment.title'],
  ['INVALID_MOBILE_NUMBER', true, 'SPECIFIC'],
  ['INVALID_COUNTRY_CODE', false, 'vevo.sdkErrors.genericPayment.title'],
  ['INVALID_COUNTRY_CODE', true, 'vevo.sdkErrors.genericRegistrationError.title'],
  ['INVALID_GENDER', true, 'GENERIC'],
  ['', false, 'GENERIC'],
])('the code "%s" (of a creation: %s) is shown as %s', (code, ofCreation, told) => {
  const info = getVevoSdkErrorInfo(code, { ofCreation })
  expect('heading' in info ? info.heading : info.type).toBe(told)
})

test('the wallet is allowed once it has started and biometrics are registered', async () => {
  const { after } = start()
  const statusAfter = async (action: Parameters<typeof after>[0]) => (await after(action)).sdk.init.vevoStatus
  expect(await statusAfter(setBiometricInfo({ hasHardware: false, registered: true }))).toBe('NOT_BIOMETRIC_DEVICE')
  expect(await statusAfter(setBiometricInfo({ hasHardware: true, registered: false }))).toBe('BIOMETRIC_NOT_REGISTERED')
  expect(await statusAfter(setBiometricInfo({ registered: true }))).toBe('NOT_SET')
  const steps = { initSdk: true, gotDfp: true, setAuthToken: true, gotWalletState: true }
  expect(await statusAfter(setVevoStatusConfig(steps))).toBe('ALLOWED')
})

test('a build without the SDK shows that there is no wallet, and starts nothing', () => {
  const { sent } = renderScreen(VevoInitScreen)
  expect(screen.getByText('This version of the app doesn’t include the Vevo wallet.')).toBeTruthy()
  expect(sent).toEqual([])
})

test.each([
  [getVevoRegistrationDetails.success({}), 'Link my wallet'],
  [getVevoRegistrationDetails.success({ edwId: 'VW1' } as object), 'Wallet balance'],
  [getVevoRegistrationDetails.failure({ errorCode: 'E_WALLET_NOT_FOUND' }), 'Link my wallet'],
  [getVevoRegistrationDetails.failure({ errorCode: 'SYSTEM_ERROR' }), 'Try again'],
])('a wallet with the bank’s answer %j shows "%s"', async (answer, shown) => {
  const { happens } = renderScreen(OwnWallet)
  await happens(answer)
  expect(screen.getByText(shown)).toBeTruthy()
})

test('a wallet that has just been linked is not to be linked again', async () => {
  const { happens } = renderScreen(OwnWallet, { given: [saveVevoRegistrationDetails.success({})] })
  await happens(getVevoRegistrationDetails.success({}))
  expect(screen.getByText('Wallet balance')).toBeTruthy()
})

test.each([
  [getJwtTokenForVevo.request('dfp'), 'token', 'token'],
  [getJwtTokenForVevo.request('dfp'), { token: 'token' }, 'token'],
  [getVevoTopUpSourceAccounts.request(), [{ accountNumber: '1' }], { accounts: [{ accountNumber: '1' }] }],
  [getVevoTopUpSourceAccounts.request(), { source: { accounts: [] } }, { accounts: [] }],
  [getAutoTopUpSettings.request(), undefined, {}],
])('%j with the response %j returns %j', async (request, data, expected) => {
  jest.mocked(makeNetworkCall).mockResolvedValue({ data: { data } } as never)
  const outcome = await (start().store.dispatch(request) as unknown as Promise<{ response?: unknown }>)
  expect(outcome.response).toEqual(expected)
})

test('the terms are requested up to three times, and only the last failure is reported', async () => {
  const getTnc = jest.spyOn(vevoSdk, 'getTnc').mockRejectedValue(new Error('TNC_NOT_AVAILABLE'))
  const { after, reported } = start()
  await after(getVevoTnc.request(false))
  expect(getTnc).toHaveBeenCalledTimes(3)
  expect(reported()).toMatchObject([{ errorDesc: 'TNC_NOT_AVAILABLE', errorType: 'SDK_ERROR', errorURIPath: 'GetTnc' }])
})

test.each([
  ['an empty response', () => Promise.resolve(null), true],
  ['a lost connection', () => Promise.reject(new Error('NETWORK_ERROR')), true],
  ['a fault of the provider', () => Promise.reject(new Error('PAYMENT_PROCESSING_SYSTEM_ERROR')), true],
  ['a refusal', () => Promise.reject(new Error('INSUFFICIENT_BALANCE')), false],
])('%s is no payment', async (_case, answer, isLost) => {
  jest.spyOn(vevoSdk, 'payByQrCode').mockImplementation(answer)
  const payment = { amount: '5.00', currency: '784', remarks: '', qrCodeString: '0002' }
  const outcome = await sendRequest(start().store.dispatch, payByQrCodeVevo, payment, { handleInlineError: true })
  expect(!outcome.ok && Boolean(outcome.error?.isLost)).toBe(isLost)
})

test('the wallet ends with the session, and the next customer pays nothing from it', async () => {
  jest.spyOn(vevoSdk, 'initializeSdk').mockResolvedValue(true)
  const terminate = jest.spyOn(vevoSdk, 'terminateAppInstance').mockResolvedValue(true)
  const pay = jest.spyOn(vevoSdk, 'payByQrCode')
  const { after, store } = startStore(vevoReducer, watchWalletSession)
  setToken({ headers: { authorization: 'hers' } })
  await startSdk()
  await signIn('hers')
  clearAuth()
  await after(logoutFulfilled())
  expect(terminate).toHaveBeenCalledTimes(1)

  setToken({ headers: { authorization: 'his' } })
  const payment = { amount: '5.00', currency: '784', remarks: '', qrCodeString: '0002' }
  expect(await sendRequest(store.dispatch, payByQrCodeVevo, payment, { handleInlineError: true })).toMatchObject({
    ok: false,
  })
  expect(pay).not.toHaveBeenCalled()
  clearAuth()
})

test('a lock that the provider did not set leaves the wallet as it was', async () => {
  jest.spyOn(vevoSdk, 'blockWallet').mockResolvedValue(false)
  const { store, reported } = start()
  await sendRequest(store.dispatch, blockVevoWallet, undefined, { handleInlineError: true })
  expect(store.getState().sdk.walletData).toMatchObject({
    walletState: 'NOT_SET',
    blockWallet: { error: { message: 'OPERATION_FAILED' } },
  })
  expect(reported()).toEqual([])
})

test('the history has one section a day', () => {
  const section = (date: string, transactionId: string) => ({ date, data: [{ transactionId } as WalletTransaction] })
  const days = getCombinedTransactionsData([
    section('05-01 08:00', 'a'),
    section('05-02 09:00', 'b'),
    section('05-01 17:30', 'c'),
    section('05-01 17:30', 'c'),
  ])
  expect(days.map(({ data }) => data.map(({ transactionId }) => transactionId))).toEqual([['a', 'c'], ['b']])
})
