import type { UnknownAction } from 'redux'
import { ProductStatus, ProductType } from '@/core/components/products/productTypes'
import { Endpoints } from '@/core/network/endpoints'
import { fillPath, get, post } from '@/core/network/requests'
import { combineReducers } from '@/core/state/combineReducers'
import { defineOrder, defineRead } from '@/core/state/defineRequest'
import { type ApiFailure, defineAction, getBasicSelectReducer, requestFamily } from '@/core/state/requestState'
import { bankDay, readDate } from '@/core/utils/dates'
import { accLoanDep } from './holdings/state'
import type {
  AccountDetails,
  CardDetails,
  DepositDetails,
  LoanDetails,
  LoanRepayment,
  LoanRepaymentInquiry,
  LoanRepayments,
  NicknameUpdate,
  PolicyDetails,
  RepaymentPlan,
  SelectedProductDetails,
  Transaction,
  TransactionFilter,
  TransactionsPage,
  TransactionsQuery,
  UncollectedCharges,
} from './shared/types'

// Cards

export const cardDetails = defineRead<string, CardDetails>(
  'FETCH_CC_DETAILS',
  (number) => get(fillPath(Endpoints.CARD_DETAILS_ENDPOINT, { ccNumber: number })),
  { types: { clear: 'CLEAR_CC' }, needsData: true },
)
export const { clear: clearCC } = cardDetails

/** A card's transactions for the older screens. `watchOlderTransactionsWorkflow` copies them to `transactions`. */
export const cardTransactions = defineRead<string, TransactionsPage>(
  'FETCH_CC_TRANSACTIONS',
  (number) => get(fillPath(Endpoints.CARD_TRANSACTIONS_ENDPOINT, { ccNumber: number })),
  { types: { clear: 'CLEAR_CARD_TRANSACTIONS' } },
)
export const { request: fetchCCTransactions, clear: clearCardTransactions } = cardTransactions

// Accounts

export const accountDetails = defineRead<string, AccountDetails>(
  'FETCH_ACCOUNT_DETAILS',
  (number) => get(fillPath(Endpoints.ACCOUNT_DETAIL_ENDPOINT, { accountNumber: number })),
  {
    types: {
      request: 'FETCH_ACCOUNT_DETAIL_REQUEST',
      failure: 'FETCH_ACCOUNT_DETAIL_FAILURE',
      clear: 'CLEAR_ACCOUNT_DETAILS',
    },
    needsData: true,
  },
)

export const uncollectedCharges = defineRead<
  { accountNumber?: string; branch?: string } | undefined,
  UncollectedCharges
>('FETCH_ACCOUNT_UNCOLLECTED_CHARGE', (account = {}) => post(Endpoints.UNCOLLECTED_CHARGES_ENDPOINT, account), {
  needsData: true,
})

const accountTransactions = requestFamily<string, TransactionsPage>('FETCH_ACCOUNT_TRANSACTIONS', {
  clear: 'CLEAR_ACCOUNT_TRANSACTIONS',
})
export const { request: fetchAccountTransactions, clear: clearAccountTransactions } = accountTransactions

// Loans

export const loanDetails = defineRead<string, LoanDetails>(
  'FETCH_LOAN_DETAILS',
  (number) => get(fillPath(Endpoints.LOAN_DETAILS_ENDPOINT, { loanAccountNumber: number })),
  { types: { clear: 'CLEAR_LOAN' }, needsData: true },
)

const timeOf = ({ transactionDate }: LoanRepayment) => readDate(transactionDate).valueOf() || 0

const oldestFirst = ({ data }: { data?: Partial<LoanRepayments> }) =>
  data?.transactions && {
    ...data,
    transactions: [...data.transactions].sort((one, other) => timeOf(one) - timeOf(other)),
  }

export const loanRepayment = defineRead<LoanRepaymentInquiry, LoanRepayments>(
  'LOAN_REPAYMENT',
  (inquiry) => post(Endpoints.LOAN_TRANSACTIONS_ENDPOINT, inquiry),
  { needsData: true, response: oldestFirst },
)
export const { clear: loanRepaymentActivityClear } = loanRepayment

export const loanRepaymentPlan = defineRead<string, RepaymentPlan>(
  'LOAN_REPAYMENT_PLAN',
  (accountNumber) => post(Endpoints.LOAN_REPAYMENT_PLAN, { accountNumber }),
  { needsData: true },
)

// Deposits, certificates and policies

export const depositDetails = defineRead<{ accountNumber?: string; branch?: string }, DepositDetails>(
  'FETCH_DEPOSIT_DETAILS',
  ({ accountNumber, branch }) => get(Endpoints.DEPOSIT_DETAILS_ENDPOINT(accountNumber, branch)),
  { types: { clear: 'FETCH_DEPOSIT_DETAILS_CLEAR' }, needsData: true },
)

export const selectDeposit = defineAction<object | undefined>('SELECT_DEPOSIT')
export const selectVTC = defineAction<object | undefined>('SELECT_VTC')

export const policyDetails = defineRead<{ type?: string; policyId?: string }, PolicyDetails>(
  'INSURANCE',
  ({ type, policyId }) =>
    get(
      type === ProductStatus.LIFE_INSURANCE
        ? Endpoints.LIFE_INSURANCE_ENDPOINT(policyId)
        : Endpoints.MOTOR_INSURANCE_ENDPOINT(policyId),
    ),
  { types: { failure: 'INSURANCE_ERROR' }, needsData: true },
)

// What every product has

/** The stored response always has `nickNameUpdated`, even if the bank's response is empty. */
export const nickname = defineOrder<NicknameUpdate, { nickNameUpdated: boolean }>(
  'ADD_UPDATE',
  (update) => post(Endpoints.NICKNAME_ENDPOINT, update),
  { response: (body: object) => ({ ...body, nickNameUpdated: true }), movesMoney: false, refreshes: [accLoanDep] },
)

export const SetSelectedProductDetails = defineAction<SelectedProductDetails>('SELECTED_PRODUCT_DETAILS')
export const ClearProductDetails = defineAction('CLEAR_PRODUCT_DETAILS')

/** The session at the partner's site where the telecom company's points are redeemed. */
export const smiles = defineRead<void, { sessionId?: string }>(
  'SMILES_REDEEM_ID',
  () => get(Endpoints.SMILES_REDEEM_ID),
  { needsData: true, lasts: true },
)

// Transactions, fetched page by page

const transactionEndpoints: Partial<Record<TransactionsQuery['productType'], string>> = {
  [ProductType.OzaPimAccounts]: Endpoints.ACCOUNT_TRANSACTION_OZA_STATEMENT_ENDPOINT,
  [ProductType.Account]: Endpoints.ACCOUNT_TRANSACTION_STATEMENT_ENDPOINT,
  Current: Endpoints.ACCOUNT_TRANSACTION_STATEMENT_ENDPOINT,
  [ProductType.Loan]: Endpoints.LOAN_TRANSACTIONS_ENDPOINT,
}

function pageRequest({ productType, ...page }: TransactionsQuery) {
  const endpoint =
    productType === ProductType.CreditCard
      ? fillPath(Endpoints.CARD_TRANSACTIONS_ENDPOINT, { ccNumber: page.cardNumber })
      : transactionEndpoints[productType]
  if (!endpoint) throw new Error(`The bank lists no transactions for ${productType}.`)
  return post(endpoint, page)
}

/** A loan's transactions may be named like its repayments, which the same service returns. */
const asTransaction = ({ transactionDate, summedAmount, ...entry }: Transaction & LoanRepayment): Transaction =>
  transactionDate
    ? { tranDate: bankDay(transactionDate), tranType: 'C', amount: summedAmount, category: 'LOAN', ...entry }
    : entry

export const transactionsPage = defineRead<TransactionsQuery, TransactionsPage>('FETCH_TRANSACTIONS', pageRequest, {
  types: { clear: 'CLEAR_TRANSACTIONS' },
  needsData: true,
  response: ({ data }: { data?: TransactionsPage }, { productType }) =>
    data && productType === ProductType.Loan ? { ...data, transactions: data.transactions?.map(asTransaction) } : data,
})
export const {
  request: fetchTransactions,
  success: fetchTransactionsSuccessful,
  failure: fetchTransactionsFailed,
  clear: clearTransactions,
} = transactionsPage
export const setTransactionFilter = defineAction<TransactionFilter | undefined>('SET_TRANSACTION_FILTER')

/** Marks the first page of a product's transactions as requested. */
export const setInitTransactionsDone = defineAction<true>('TRANSACTION_INIT_REDUCER')
export const clearInitTransactions = defineAction('CLEAR_TRANSACTION_INIT_REDUCER')

type TransactionsState = {
  loading: boolean
  /** The last response, including what it contains beside the transactions, e.g. a loan's interest rate. */
  response: TransactionsPage | null
  error: ApiFailure | null
  /** The visible transactions: those of all pages so far that match the filter. */
  transactions: Transaction[] | null
  filterApplied: TransactionFilter | undefined
  allTransactions: Transaction[] | null
}

export const noTransactions: TransactionsState = {
  loading: false,
  response: null,
  error: null,
  transactions: null,
  filterApplied: { key: 'all' },
  allTransactions: null,
}

function narrow(transactions: Transaction[], { filterByField, filterByValue }: Partial<TransactionFilter> = {}) {
  if (!filterByValue) return transactions
  return transactions.filter((one) => one[filterByField as keyof Transaction] === filterByValue)
}

export function transactionsReducer(state = noTransactions, action: UnknownAction): TransactionsState {
  if (fetchTransactions.match(action)) return { ...state, loading: true }
  if (fetchTransactionsSuccessful.match(action)) {
    const { transactions: page, isWhole } = action.payload
    const { filterApplied } = state
    const all = [...((!isWhole && state.allTransactions) || []), ...(page ?? [])]
    return {
      ...noTransactions,
      response: action.payload,
      filterApplied,
      transactions: narrow(all, filterApplied),
      allTransactions: all,
    }
  }
  if (fetchTransactionsFailed.match(action)) {
    // Loaded transactions stay if a further page fails.
    const known = state.allTransactions ? state : noTransactions
    return { ...known, loading: false, error: action.payload }
  }
  if (setTransactionFilter.match(action)) {
    const filterApplied = action.payload
    const shown = filterApplied?.filterByValue ? state.transactions : state.allTransactions
    return { ...state, filterApplied, transactions: shown && narrow(shown, filterApplied) }
  }
  return clearTransactions.match(action) ? noTransactions : state
}

/** Stores the last selection, which is replaced as a whole and never cleared. */
const selectionReducer =
  (select: typeof selectDeposit) =>
  (state: { selected: object | null } = { selected: null }, action: UnknownAction) =>
    select.match(action) ? { selected: action.payload ?? {} } : state

/** Stores the number of a dormant account whose activation was requested. The bank's account data lacks that. */
export const activationRequested = defineAction<string>('DORMANT_ACTIVATION_ASKED')
const noNumbers: readonly string[] = []
const inActivation = (state = noNumbers, action: UnknownAction) =>
  activationRequested.match(action) ? [...state, action.payload] : state

/** The slice `products`, without the branch that investing adds. */
export const productBranches = {
  card: cardDetails.reducer,
  account: combineReducers({
    accountDetails: accountDetails.reducer,
    uncollectedCharges: uncollectedCharges.reducer,
    inActivation,
  }),
  transactions: combineReducers({
    transactionInit: getBasicSelectReducer<object>({ select: setInitTransactionsDone, clear: clearInitTransactions }),
    transactionDetails: transactionsReducer,
  }),
  loan: combineReducers({
    loanDetails: loanDetails.reducer,
    loanRepayment: loanRepayment.reducer,
  }),
  insurance: policyDetails.reducer,
  depositDetails: depositDetails.reducer,
  deposit: selectionReducer(selectDeposit),
  vtc: selectionReducer(selectVTC),
  productDetails: getBasicSelectReducer<SelectedProductDetails>({
    select: SetSelectedProductDetails,
    clear: ClearProductDetails,
  }),
  nickname: nickname.reducer,
  smiles: smiles.reducer,
}
