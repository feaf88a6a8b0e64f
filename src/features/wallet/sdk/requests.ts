import { setAnalyticsError } from '@/core/analytics/analyticsActions'
import { leavesOpen } from '@/core/network/errors'
import { answered, defineOrder, defineRead } from '@/core/state/defineRequest'
import type { ApiFailure } from '@/core/state/requestState'
import { dispatch } from '@/core/state/store'
import { isSignedIn } from './session'
import type * as Sdk from './types'
import type { WalletState } from './vevoEnums'
import { vevoSdk } from './vevoSdk'

/**
 * Creates a failure for the store. It has no `errorCode`, so that the app doesn't report it to analytics a second time.
 */
const failure = (message: string, isLost = false): ApiFailure => ({ errorCode: null, message, isLost })

const getErrorException = (thrown: unknown) => failure(String(Object(thrown).message ?? ''))

/** Runs an SDK operation. A failure is reported to analytics as `errorURIPath`. */
async function run<Result>(errorURIPath: string | undefined, operation: () => Promise<Result>) {
  try {
    if (!isSignedIn()) throw new Error('INVALID_AUTH_TOKEN')
    return await operation()
  } catch (thrown) {
    const error = getErrorException(thrown)
    if (errorURIPath) dispatch(setAnalyticsError({ errorDesc: error.message, errorType: 'SDK_ERROR', errorURIPath }))
    throw error
  }
}

/** For an operation that returns an empty result if it did nothing. */
function done<Result>(result: Result) {
  if (!result) throw failure('OPERATION_FAILED')
  return answered(result)
}

/** For an operation that may have been carried out although the connection or the provider failed. */
const orLost = <Result>(outcome: Promise<Result>) =>
  outcome.catch((error: ApiFailure) => {
    throw { ...error, isLost: error.message === 'NETWORK_ERROR' || leavesOpen(error.message) }
  })

/** For an operation that creates or pays something. Without the `proof` field in its result, the order is lost. */
async function proven<Result>(outcome: Promise<Result | null>, proof: keyof Result) {
  const result = await orLost(outcome)
  if (!result?.[proof]) throw failure('OPERATION_FAILED', true)
  return answered(result)
}

const named = (name: string, success = `${name}_SUCCESS`) => ({
  types: { request: name, success, failure: `${name}_ERROR` },
})

function fetchTncWithRetry(isForRegistration: boolean) {
  const attempt = () => vevoSdk.getTnc(isForRegistration)
  return attempt().catch(attempt).catch(attempt)
}

/** The payload is true for a registration, and false for new terms that a wallet's owner has to accept. */
export const getVevoTnc = defineRead<boolean, Sdk.Tnc>(
  'GET_VEVO_TNC',
  (isForRegistration) => run('GetTnc', () => fetchTncWithRetry(isForRegistration)).then(done),
  named('GET_VEVO_TNC'),
)

export const getVevoWalletState = defineRead<void, WalletState>(
  'GET_VEVO_WALLET_STATE',
  () => run(undefined, vevoSdk.getWalletState).then(done),
  named('GET_VEVO_WALLET_STATE', 'SET_VEVO_WALLET_STATE'),
)

export const getVevoWalletBalance = defineRead<void, Sdk.WalletBalance>(
  'GET_VEVO_WALLET_BALANCE',
  () => run('GetVevoBalance', vevoSdk.getWalletBalance).then(done),
  { ...named('GET_VEVO_WALLET_BALANCE'), showsMoney: true },
)

export const getVevoWalletProfile = defineRead<void, Sdk.WalletProfile>(
  'GET_VEVO_WALLET_PROFILE',
  () => run('GetVevoWalletProfile', vevoSdk.getWalletProfile).then(done),
  named('GET_VEVO_WALLET_PROFILE'),
)

export const getVevoWallets = defineRead<void, Sdk.LinkedWallet[]>(
  'GET_VEVO_WALLETS_OF_MOB_NUMBER',
  () => run(undefined, vevoSdk.getAllWallets).then(answered),
  named('GET_VEVO_WALLETS_OF_MOB_NUMBER'),
)

export const getVevoWalletTransactions = defineRead<Sdk.HistoryQuery, Sdk.HistoryPage>(
  'GET_VEVO_WALLET_TRANSACTIONS',
  (query) => run('GetVevoTransactions', () => vevoSdk.getWalletTransactions(query)).then(done),
  // The pages of a history belong together, so they are refetched only with the balance.
  { ...named('GET_VEVO_WALLET_TRANSACTIONS'), lasts: true },
)

export const createVevoWalletAccount = defineOrder<Sdk.RegistrationRequest, { walletId: string }>(
  'CREATE_VEVO_WALLET_ACCOUNT',
  (requestData) =>
    proven(
      run('CreateWalletAccount', () => vevoSdk.createWallet(requestData)),
      'walletId',
    ),
  { types: { ...named('CREATE_VEVO_WALLET_ACCOUNT').types, clear: 'RESET_CREATE_VEVO_WALLET_ACCOUNT' } },
)

export const setAsVevoDefaultWallet = defineOrder(
  'SET_AS_VEVO_DEFAULT_WALLET',
  () => orLost(run('SetDefaultWallet', vevoSdk.setAsDefaultWallet)).then((result) => done(result !== null)),
  { ...named('SET_AS_VEVO_DEFAULT_WALLET'), refreshes: [getVevoWalletProfile] },
)

/** The response is the wallet's new state. */
const defineLocking = (name: string, errorURIPath: string, change: () => Promise<boolean>) =>
  defineOrder<void, WalletState>(
    name,
    () => run(errorURIPath, async () => (await change()) && vevoSdk.getWalletState()).then(done),
    { ...named(name), refreshes: [getVevoWalletState] },
  )

export const blockVevoWallet = defineLocking('BLOCK_VEVO_WALLET', 'BlockVevoWallet', () => vevoSdk.blockWallet())
export const unblockVevoWallet = defineLocking('UNBLOCK_VEVO_WALLET', 'UnblockVevoWallet', () =>
  vevoSdk.unblockWallet(),
)

export const updateVevoTnc = defineOrder<string>(
  'UPDATE_VEVO_TNC',
  (version) => run('UpdateVevoTnc', () => vevoSdk.updateTnc(version)).then(done),
  { ...named('UPDATE_VEVO_TNC'), movesMoney: false, refreshes: [getVevoWalletBalance] },
)

export const terminateVevoAppInstance = defineOrder(
  'TERMINATE_VEVO_APP_INSTANCE',
  () => run(undefined, vevoSdk.terminateAppInstance).then(() => answered(true)),
  named('TERMINATE_VEVO_APP_INSTANCE'),
)

export const scanQrCodeVevo = defineRead<void, Sdk.ScannedCode>(
  'SCAN_QR_CODE_VEVO',
  () => run('ScanQrCode', vevoSdk.scanQR).then(done),
  named('SCAN_QR_CODE_VEVO', 'SET_VEVO_QR_CODE_SCAN_DATA'),
)

export const generateQrCodeVevo = defineRead<Sdk.QrRequest, string>(
  'GENERATE_QR_CODE_VEVO',
  (request) => run('GenerateQrCode', () => vevoSdk.generateQr(request)).then(done),
  { ...named('GENERATE_QR_CODE_VEVO', 'SET_VEVO_GENERATE_QR_CODE'), lasts: true },
)

const definePayment = <Payment>(
  [name, success]: [string, string],
  errorURIPath: string,
  pay: (payment: Payment) => Promise<Sdk.PaymentAnswer | null>,
) =>
  defineOrder<Payment, Sdk.PaymentAnswer>(
    name,
    (payment) =>
      proven(
        run(errorURIPath, () => pay(payment)),
        'transactionRefNo',
      ),
    { ...named(name, success), refreshes: [getVevoWalletBalance] },
  )

export const payByMobileNoVevo = definePayment(
  ['PAY_BY_MOB_NO_VEVO', 'SET_PAY_BY_MOBILE_NO_DATA'],
  'PayByMobileNo',
  (payment: Sdk.MobilePayment) => vevoSdk.payByMobileNumber(payment),
)
export const payByQrCodeVevo = definePayment(
  ['PAY_BY_QR_CODE_VEVO', 'SET_PAY_BY_QR_CODE_DATA'],
  'PayByQr',
  (payment: Sdk.QrPayment) => vevoSdk.payByQrCode(payment),
)
