import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { accLoanDep, investment } from '@/features/products/holdings/state'
import type { SourcesAnswer } from '@/features/transfers/shared/vocabulary'
import { getInvestmentTransferType, groupPricePlanCategory } from './investmentHelpers'
import type {
  CashReferences,
  CashTransfer,
  FundTransfer,
  PricePlan,
  PricePlanSection,
  ProductId,
  RateQuery,
  SurveyAnswers,
} from './types'

export const sourceAccounts = defineRead<ProductId, SourcesAnswer>(
  'INVESTMENT_SOURCE_ACCOUNTS',
  (id) =>
    get(fillPath(Endpoints.MONEY_TRANSFER_SOURCE_ENDPOINT, { type: getInvestmentTransferType(id).toLowerCase() })),
  { needsData: true, showsMoney: true },
)

export const liveRate = defineRead<RateQuery, { exchangeRate?: number }>(
  'INVESTMENT_LIVE_RATE',
  (query) => post(Endpoints.MONEY_TRANSFER_CURRENCY_EXCHANGE_ENDPOINT, query),
  { needsData: true },
)

/** Buys or sells gold or silver. */
export const fundTransfer = defineOrder<FundTransfer, { transactionRefNo?: string }>(
  'REQUEST_FUND_TRANSFER',
  (transfer) => post(Endpoints.PRODUCT_INVESTMENT_GOLD_FUND_TRANSFER, transfer),
  {
    types: { request: 'REQUEST_FUND_TRANSFER', clear: 'CLEAR_REQUEST_FUND_TRANSFER' },
    refreshes: [accLoanDep, liveRate],
  },
)

/** Opens the broker account. */
export const survey = defineOrder<{ answers: SurveyAnswers }, { accountNumber?: string }>(
  'CREATE_SAXO_USER',
  (body) => post(Endpoints.PRODUCT_INVESTMENT_CREATE_TRADING_USER, body),
  {
    types: { success: 'CREATE_SAXO_USER_REQUEST_SUCCESS', failure: 'CREATE_SAXO_USER_REQUEST_FAILURE' },
    needsBody: false,
    refreshes: [accLoanDep, investment],
  },
)

/** Moves cash to the broker, or back. */
export const depositAmount = defineOrder<CashTransfer, CashReferences>(
  'DEPOSIT_AMOUNT',
  ({ screenType, ...transfer }) =>
    post(
      screenType === 'Withdraw'
        ? Endpoints.PRODUCT_INVESTMENT_WITHDRAW_AMOUNT
        : Endpoints.PRODUCT_INVESTMENT_DEPOSIT_AMOUNT,
      transfer,
    ),
  { refreshes: [accLoanDep, investment, liveRate] },
)

export type PricePlansAnswer = { pricePlans?: PricePlan[] }
export const pricePlan = defineRead<void, PricePlanSection[]>(
  'FETCH_PRICE_PLANS',
  () => get(Endpoints.PRODUCT_INVESTMENT_TRADING_PRICE_PLANS),
  {
    types: { request: 'FETCH_PRICE_PLANS' },
    response: ({ data }: { data?: PricePlansAnswer }) => groupPricePlanCategory(data),
  },
)

/** The data for a single sign-in to the broker's platform. */
export const saml = defineRead<void, string>('SAML_RESPONSE', () => get(Endpoints.FETCH_SAML_RESPONSE), {
  types: { request: 'REQUEST_SAML_RESPONSE' },
  needsData: true,
})

export const investmentReducer = combineReducers({
  trading: combineReducers({
    survey: survey.reducer,
    deposit: combineReducers({ sourceAccounts: sourceAccounts.reducer, depositAmount: depositAmount.reducer }),
    pricePlan: pricePlan.reducer,
    saml: saml.reducer,
  }),
  fundTransfer: fundTransfer.reducer,
})
