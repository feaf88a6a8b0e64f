import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineRead, listIn } from '@/core/state/defineRequest'
import { defineAction, getBasicSelectReducer } from '@/core/state/requestState'
import { isOzaApp } from '@/core/utils/segments'
import { QRCountry, TransferType } from '@/features/beneficiaries/shared/vocabulary'
import { defineTransfer } from '../shared/transferRequest'
import type { Currency, SourcesAnswer } from '../shared/vocabulary'
import { completeServices, type TransferServiceRecord } from './services'
import { getServiceType } from './transferStepHelpers'
import type {
  AccountSelection,
  AmountRecord,
  PaymentSourceSelection,
  PromoCode,
  QuickRemitQuoteRequest,
  TransferQuote,
  TransferQuoteRequest,
} from './types'

export const fetchMoneyTransferServices = defineRead<void, TransferServiceRecord[]>(
  'FETCH_MONEY_TRANSFER_SERVICES',
  () => get(fillPath(Endpoints.SERVICES_BY_CATEGORY_ENDPOINT, { categoryType: 'money-transfer' })),
  { response: (body?: { data?: TransferServiceRecord[] }) => completeServices(body?.data ?? [], isOzaApp()) },
)

type Kind = { type: string; countryCode?: string }

/** Cards can pay only to the UAE, India and Pakistan, so the path contains only these countries. */
export function sourcesPathOf({ type, countryCode }: Kind) {
  const path = fillPath(Endpoints.PAYMENT_SOURCE_ACCOUNTS_ENDPOINT, { serviceCode: getServiceType(type) })
  if (type === TransferType.LOCAL) return `${path}?country=${QRCountry.AE}`
  const takesCards = type === TransferType.QUICK_REMIT && (countryCode === QRCountry.IN || countryCode === QRCountry.PK)
  return takesCards ? `${path}?country=${countryCode}` : path
}

export function selectionOf(body?: { data?: SourcesAnswer }): PaymentSourceSelection {
  const { financialTxnNumber = '', source = {}, destination = {} } = body?.data ?? {}
  const { cards = [], accounts = [], suggestedAccount, suggestedCard } = source
  return {
    financialTxnNumber,
    destination,
    source: {
      accounts: [...cards, ...accounts],
      suggestedAccount: suggestedAccount?.accountNumber ? suggestedAccount : suggestedCard,
    },
  }
}

export const selectSourceRequest = defineRead<Kind, PaymentSourceSelection>(
  'MT_SELECT_SOURCE',
  (kind) => get(sourcesPathOf(kind)),
  { response: selectionOf, showsMoney: true },
)

/** The currency of another customer's account, if the bank returns it. */
export const fetchBeneCurrency = defineRead<string, string>(
  'FETCH_CURRENCY',
  (accountNumber) => get(fillPath(Endpoints.MT_FETCH_CURRENCY_BENEFICIARES_ENDPOINT, { accountNumber })),
  { types: { clear: 'FETCH_CURRECY_CLEAR' } },
)

/** The currencies of transfers abroad. Without a kind of beneficiary, the bank returns those of all kinds. */
export const currenciesRequest = defineRead<void, Currency[]>(
  'SELECT_CURRENCIES',
  () => get(Endpoints.GET_CURRENCIES_ENDPOINT()),
  { response: listIn },
)

export const exchangeRequest = defineRead<TransferQuoteRequest | QuickRemitQuoteRequest, TransferQuote>(
  'EXCHANGE_RATE',
  (request) => {
    const { transactionType, ...quickRemit } = request
    return transactionType === TransferType.QUICK_REMIT
      ? post(Endpoints.MT_EXCHANGE_QR_ENDPOINT, quickRemit)
      : post(Endpoints.MT_EXCHANGE_ENDPOINT, request)
  },
  { needsData: true },
)

type RateQuestion = Record<'accountCurrency' | 'transactionCurrency', string> &
  Partial<Record<'accountCurrencyAmount' | 'transactionAmount', string>>

type Rate = { exchangeRate?: number; dirhamRate?: number }

/**
 * `exchangeRate` is the price of one unit of the transaction's currency in the account's currency, `dirhamRate` its
 * price in dirhams. A transfer is possible without either: the bank calculates the debit then.
 */
export const fetchCurrencyRate = defineRead<{ data: RateQuestion }, Rate>(
  'FETCH_CURRENT_RATE',
  ({ data }) => post(Endpoints.MONEY_TRANSFER_CURRENCY_EXCHANGE_ENDPOINT, data),
  { response: (body?: { data?: Rate }) => body?.data ?? {}, types: { clear: 'CLEAR_CURRENT_RATE_STATE' } },
)

export const fetchPromos = defineRead<{ countryCode: string }, PromoCode[]>('FETCH_PROMOS', ({ countryCode }) =>
  get(fillPath(Endpoints.MONEY_TRANSFER_PROMOS_QR_ENDPOINT, { countryCode })),
)

export const paymentRequest = defineTransfer('MT_PAYMENT', undefined, true)

export const selectAccountInfo = defineAction<AccountSelection>('MT_SELECT_ACCOUNT')
export const selectAccountClear = defineAction('SELECT_ACCOUNT_CLEAR')
export const selectAmountInfo = defineAction<AmountRecord>('MT_SELECT_AMT')
export const selectAmountClear = defineAction('SELECT_AMT_CLEAR')
export const selectPromo = defineAction<PromoCode>('SELECT_PROMO_REQUEST')
export const clearPromo = defineAction('CLEAR_PROMO')

/** The steps of a transfer. */
export const interactions = combineReducers({
  services: combineReducers({ list: fetchMoneyTransferServices.reducer }),
  account: combineReducers({
    chooseAccount: selectSourceRequest.reducer,
    currency: fetchBeneCurrency.reducer,
    info: getBasicSelectReducer<AccountSelection>({ select: selectAccountInfo, clear: selectAccountClear }),
  }),
  amount: combineReducers({
    promo: combineReducers({
      promos: fetchPromos.reducer,
      info: getBasicSelectReducer<PromoCode>({ select: selectPromo, clear: clearPromo }),
    }),
    exchangerate: exchangeRequest.reducer,
    info: getBasicSelectReducer<AmountRecord>({ select: selectAmountInfo, clear: selectAmountClear }),
  }),
  review: combineReducers({ payment: paymentRequest.reducer }),
})
