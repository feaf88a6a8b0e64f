import { encryptNumbers } from '@/core/crypto/encryptNumbers'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { answered, defineOrder, defineRead } from '@/core/state/defineRequest'
import { requestedAs } from '@/core/state/requestState'
import { followsTransfers, transferReads } from '@/features/products/shared/transferReads'
import type { SourcesAnswer } from '../shared/vocabulary'

/** A mobile number and the account that receives its money. With `bankId`, that is an IBAN at another bank. */
export type Registration = { mobileNumber: string; creditAccountNumber?: string; bankId?: string; name?: string }
export type Registrations = { users?: Registration[] }
export type RegistrationBody = { mobileNo: string; name: string | null; accountNumber: string; bankId: string | null }
export type Bank = { bankCode: string; bankName: string }

export type M2MOrder = {
  transactionId?: string
  currency?: string
  amount?: number
  /** The hours left to claim the money. Missing once it has arrived. */
  validity?: number
  /** 05:11:2023 03:45 PM */
  createdOn?: string
  benMobileNo?: string
  benName?: string
}

/** What the bank knows of a mobile number. All fields may be missing. */
export type NumberDetails = { isRegistered?: boolean; name?: string; maxAmount?: number }

export type M2MRequestPayload = {
  amount: string
  currency: 'AED'
  benMobileNo: string
  benName: string
  senderAccountNo: string
  senderTransferBranch?: string
}

export const getSourceAccounts = defineRead<string, SourcesAnswer>(
  'GET_LOCAL_ACCOUNTS',
  (type) => get(fillPath(Endpoints.MONEY_TRANSFER_SOURCE_ENDPOINT, { type })),
  { ...requestedAs('GET_LOCAL_ACCOUNTS'), showsMoney: true },
)

const registrationsIn = (body?: { data?: Registrations }) => body?.data ?? {}

export const retriveRegistration = defineRead<void, Registrations>(
  'CHECK_M2M_USER_EXIST',
  () => get(Endpoints.CHECK_USER_REGISTERED),
  {
    ...requestedAs('CHECK_M2M_USER_EXIST'),
    response: registrationsIn,
  },
)

/** The same request, sent to decide which journey opens. */
export const fetchUserRegistration = defineRead<void, Registrations>(
  'USER_REGISTRATION',
  () => get(Endpoints.CHECK_USER_REGISTERED),
  { ...requestedAs('FETCH_USER_REGISTRATION'), response: registrationsIn },
)

export const requestUserRegistration = defineOrder<RegistrationBody & { isSignedIn: boolean }>(
  'REQUEST_REGISTER_USER',
  ({ isSignedIn, ...body }) =>
    isSignedIn
      ? post(Endpoints.REGISTER_M2M_USER, { ...body, isSignedIn })
      : post(Endpoints.REGISTER_M2M_UNAUTH_USER, body),
  { ...requestedAs('REQUEST_REGISTER_USER'), refreshes: [retriveRegistration] },
)

export const requestBankList = defineRead<{ countryCode: string; isSignedIn?: boolean }, Bank[]>(
  'REQUEST_BANK_LIST',
  ({ countryCode, isSignedIn }) =>
    get(fillPath(isSignedIn ? Endpoints.GET_BANK_LIST : Endpoints.GET_UNAUTH_BANK_LIST, { countryCode })),
  requestedAs('REQUEST_BANK_LIST'),
)

export const requestDeLink = defineOrder<string>(
  'REQUEST_DELINK_REGISTRATION',
  (mobileNo) => post(Endpoints.DELINK_USER_REGISTERED, { mobileNo }),
  { ...requestedAs('REQUEST_DELINK_REGISTRATION'), refreshes: [retriveRegistration] },
)

/** The payload for sending a code to a number: the number, encrypted with keys that are fetched for it. */
export const codeRequest = defineRead<string, object>('M2M_CODE_REQUEST', async (mobileNo) =>
  answered(await encryptNumbers({ mobileNo })),
)

export const fetchTransactionList = followsTransfers(
  defineRead<void, { orders?: M2MOrder[] }>(
    'FETCH_TRANSACTION_LIST',
    () => get(Endpoints.FETCH_M2M_TRANSACTION_LIST),
    requestedAs('FETCH_TRANSACTION_LIST'),
  ),
)

export const requestNumberDetails = defineRead<string, NumberDetails>(
  'REQUEST_NUMBER_DETAILS',
  (mobileNumber) => post(Endpoints.GET_NUMBER_DETAILS, { mobileNumber }),
  { ...requestedAs('REQUEST_NUMBER_DETAILS'), needsData: false },
)

export const requestTransaction = defineOrder<M2MRequestPayload, M2MOrder>(
  'REQUEST_TRANSACTION',
  (payload) => post(Endpoints.REQUEST_M2M_TRANSACTION, payload),
  { ...requestedAs('REQUEST_TRANSACTION'), refreshes: transferReads },
)

export const m2m = combineReducers({
  registration: combineReducers({
    sourceAccounts: getSourceAccounts.reducer,
    retriveUser: retriveRegistration.reducer,
    registerUserResponse: requestUserRegistration.reducer,
    bankList: requestBankList.reducer,
    deLink: requestDeLink.reducer,
    userRegistration: fetchUserRegistration.reducer,
  }),
  generate: combineReducers({
    transactionList: fetchTransactionList.reducer,
    transactionResponse: requestTransaction.reducer,
    numberDetails: requestNumberDetails.reducer,
  }),
})
