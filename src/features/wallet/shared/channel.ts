import { toBase64 } from '@/core/crypto/bytes'
import type { Source } from '@/core/journey/sources'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { accLoanDep } from '@/features/products/holdings/state'
import type { Gender } from '../sdk/vevoEnums'

/** The wallet's requests to the bank. Those to the provider are in `sdk`. */

export type CustomerData = {
  firstName: string
  lastName: string
  dateOfBirth: string
  gender: Gender
  email: string
  /** With or without the country code. */
  mobileNumber: string
  emiratesId: string
  emiratesIdExpiry: string
  bankId: string
  programCode: string
  isKycExpired?: boolean
}

export type RegistrationDetails = { walletId: string; dfp: string; mobileNo: string }

type Funding = { amount: string; walletId: string; deviceFingerprint: string }
export type FundingAnswer = { transactionRefNo?: string }

export type PaymentRecord = {
  transactionType: 'P2PM' | 'QR'
  benName: string
  benMobileNumber: string
  amount: string
  balance: string
  status: 'success' | 'failure'
  error?: string
}
export type RecentPayee = { benName?: string; benMobileNumber?: string }

export type PaymentLimits = Record<'minAmount' | 'maxAmount' | 'dailyLimit' | 'leftToday' | 'maxBalance', number>

type AutoTopUpFields = 'debitAccountNo' | 'topUpAmount' | 'triggerAmount'
export type AutoTopUpOrder = { autoTopUpEnabled: 'Y' | 'N' } & Partial<Record<AutoTopUpFields, string | null>>
/** Empty if the customer has never set up the automatic top-up. */
export type AutoTopUpSettings = Partial<AutoTopUpOrder>

const named = (name: string, failure = `${name}_FAILURE`) => ({ types: { request: name, failure } })

/** The token, which the bank sends alone or in a record. */
export const getJwtTokenForVevo = defineRead<string, string>(
  'GET_JWT_TOKEN_FOR_VEVO',
  (dfp) => post(Endpoints.GET_JWT_TOKEN_FOR_VEVO_ENDPOINT, { dfp: toBase64(new TextEncoder().encode(dfp)) }),
  {
    ...named('GET_JWT_TOKEN_FOR_VEVO'),
    needsData: true,
    response: ({ data }: { data?: string | { token?: string } }) => (typeof data === 'string' ? data : data?.token),
  },
)

export const getCustomerData = defineRead<void, CustomerData>(
  'GET_CUSTOMER_DATA',
  () => get(Endpoints.GET_CUSTOMER_DATA_ENDPOINT),
  { ...named('GET_CUSTOMER_DATA'), needsData: true },
)

/** The data for a new wallet. */
export type Registration = { customer: CustomerData; tncVersion: string }

/** Only checks the one-time password of a registration. */
export const checkRegistrationCode = defineOrder<Registration>('CHECK_VEVO_REGISTRATION_CODE', () =>
  post(Endpoints.POSTLOGIN_OTP_VERIFY_ENDPOINT),
)

/** Checks whether the registration may continue. The request contains no code, so the code is checked before. */
export const vevoRegistrationVerifyOtp = defineRead(
  'VEVO_REGISTRATION_VERIFY_OTP',
  () => post(Endpoints.REQUEST_VEVO_GENERIC_OTP),
  { ...named('VEVO_REGISTRATION_VERIFY_OTP'), needsData: false },
)

/** The bank's record of the wallet. Empty if the bank doesn't have it yet. */
export const getVevoRegistrationDetails = defineRead<void, Partial<RegistrationDetails>>(
  'GET_VEVO_WALLET_REGISTRATION_DETAILS',
  () => get(Endpoints.GET_VEVO_WALLET_REGISTRATION_DETAILS_ENDPOINT),
  named('GET_VEVO_WALLET_REGISTRATION_DETAILS', 'GET_VEVO_WALLET_REGISTRATION_DETAILS_ERROR'),
)

export const saveVevoRegistrationDetails = defineOrder<RegistrationDetails>(
  'SAVE_VEVO_REGISTRATION_DETAILS',
  (details) => post(Endpoints.SAVE_VEVO_REGISTRATION_DETAILS_ENDPOINT, details),
  {
    ...named('SAVE_VEVO_REGISTRATION_DETAILS', 'SAVE_VEVO_REGISTRATION_DETAILS_ERROR'),
    succeeded: ({ status, data }: { status?: string; data?: { errorId?: string } }) =>
      Boolean(data) && (status === 'success' || data?.errorId === 'EDW_WALLET_ID_ALREADY_REGISTERED'),
    refreshes: [getVevoRegistrationDetails],
  },
)

type SourceAccounts = { accounts?: Source[]; suggestedAccount?: Source }

/** The response is a list of accounts, or a record like that for a transfer. */
const defineSourceAccounts = (name: string) =>
  defineRead<void, SourceAccounts>(
    name,
    () => get(fillPath(Endpoints.MONEY_TRANSFER_SOURCE_ENDPOINT, { type: 'VEVO' })),
    {
      ...named(name),
      showsMoney: true,
      response: ({ data }: { data?: Source[] | { source?: SourceAccounts } }) =>
        Array.isArray(data) ? { accounts: data } : (data?.source ?? {}),
    },
  )

export const getVevoTopUpSourceAccounts = defineSourceAccounts('GET_VEVO_TOP_UP_SOURCE_ACCOUNTS')
export const getVevoWithdrawSourceAccounts = defineSourceAccounts('GET_VEVO_WITHDRAW_SOURCE_ACCOUNTS')

type FundingOrder = Funding & ({ accountNumber: string } | { toAccount: string })

export const requestTopUpWallet = defineOrder<FundingOrder, FundingAnswer>(
  'REQUEST_TOP_UP_WALLET',
  (order) => post(Endpoints.REQUEST_TOP_UP_VEVO_WALLET, order),
  { ...named('REQUEST_TOP_UP_WALLET'), refreshes: [accLoanDep] },
)

export const requestWithdrawWallet = defineOrder<FundingOrder, FundingAnswer>(
  'REQUEST_WITHDRAW_WALLET',
  (order) => post(Endpoints.REQUEST_WITHDRAW_FROM_VEVO_WALLET, order),
  { ...named('REQUEST_WITHDRAW_WALLET'), refreshes: [accLoanDep] },
)

/**
 * For the bank's records, so errors aren't shown. Refreshes the accounts, because a payment may have triggered an
 * automatic top-up.
 */
export const saveVevoPaymentTransactionDetails = defineOrder<PaymentRecord>(
  'SAVE_VEVO_PAYMENT_TRANSACTION_DETAILS',
  (record) => post(Endpoints.SAVE_VEVO_PAYMENT_TRANSACTION_DETAILS_ENDPOINT, record),
  {
    ...named('SAVE_VEVO_PAYMENT_TRANSACTION_DETAILS'),
    handleInlineError: true,
    // The payment was made earlier, and this only records it.
    movesMoney: false,
    refreshes: [accLoanDep],
  },
)

export const getRecentP2pmContacts = defineRead<{ transactionType: 'P2PM'; count?: number }, RecentPayee[]>(
  'GET_RECENT_P2PM_CONTACTS',
  ({ transactionType, count = 3 }) =>
    get(fillPath(Endpoints.GET_RECENT_P2PM_CONTACTS, { type: transactionType, countValue: count })),
  named('GET_RECENT_P2PM_CONTACTS'),
)

export const fetchVevoPaymentLimits = defineRead<{ walletId: string }, Partial<PaymentLimits>>(
  'FETCH_VEVO_PAYMENT_LIMITS',
  (wallet) => post(Endpoints.FETCH_VEVO_PAYMENTS_LIMITS_ENDPOINT, wallet),
  { ...named('FETCH_VEVO_PAYMENT_LIMITS'), needsData: false, showsMoney: true },
)

export const getAutoTopUpSettings = defineRead<void, AutoTopUpSettings>(
  'GET_AUTO_TOP_UP_SETTINGS',
  () => get(Endpoints.GET_AUTO_TOP_UP_SETTINGS_ENDPOINT),
  { ...named('GET_AUTO_TOP_UP_SETTINGS'), needsData: false },
)

export const submitAutoTopUp = defineOrder<AutoTopUpOrder>(
  'SUBMIT_AUTO_TOP_UP',
  (settings) => post(Endpoints.SUBMIT_AUTO_TOP_UP_ENDPOINT, settings),
  { movesMoney: true, refreshes: [getAutoTopUpSettings] },
)

export const vevoChannelReducer = combineReducers({
  initialization: combineReducers({ jwtToken: getJwtTokenForVevo.reducer, customerData: getCustomerData.reducer }),
  topUp: combineReducers({
    topUpSourceAccounts: getVevoTopUpSourceAccounts.reducer,
    topUpWalletResponse: requestTopUpWallet.reducer,
  }),
  withdraw: combineReducers({
    withdrawSourceAccounts: getVevoWithdrawSourceAccounts.reducer,
    withdrawWalletResponse: requestWithdrawWallet.reducer,
  }),
  registration: combineReducers({
    verifyOtp: vevoRegistrationVerifyOtp.reducer,
    saveRegistration: saveVevoRegistrationDetails.reducer,
  }),
  dashboard: combineReducers({ getRegistrationDetails: getVevoRegistrationDetails.reducer }),
  payByMobileNo: combineReducers({
    saveVevoPaymentsTransaction: saveVevoPaymentTransactionDetails.reducer,
    recentP2pmContacts: getRecentP2pmContacts.reducer,
    getPaymentLimits: fetchVevoPaymentLimits.reducer,
  }),
  autoTopUp: combineReducers({ getAutoTopUpSettings: getAutoTopUpSettings.reducer }),
})
