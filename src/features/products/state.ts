import { combineReducers, type UnknownAction } from 'redux'
import { type ApiFailure, defineAction, getBasicSelectReducer, requestFamily } from '@/core/state/requestState'
import type {
  AccountDetails,
  CardDetails,
  DepositDetails,
  LoanDetails,
  LoanRepaymentInquiry,
  LoanRepayments,
  NicknameUpdate,
  PolicyDetails,
  SelectedProductDetails,
  Transaction,
  TransactionFilter,
  TransactionsPage,
  TransactionsQuery,
  UncollectedCharges,
} from './types'

// Cards

export const cardDetails = requestFamily<string, CardDetails>('FETCH_CC_DETAILS', { clear: 'CLEAR_CC' })
export const {
  request: fetchCCDetails,
  success: fetchCCDetailsSuccessful,
  failure: fetchCCDetailsFailed,
  clear: clearCC,
} = cardDetails

/** The card's transactions of the older screens, which keep what they get themselves. */
export const cardTransactions = requestFamily<string, TransactionsPage>('FETCH_CC_TRANSACTIONS', {
  clear: 'CLEAR_CARD_TRANSACTIONS',
})
export const {
  request: fetchCCTransactions,
  success: fetchCCTransactionsSuccessful,
  failure: fetchCCTransactionsFailed,
  clear: clearCardTransactions,
} = cardTransactions

// Accounts

export const accountDetails = requestFamily<string, AccountDetails>('FETCH_ACCOUNT_DETAILS', {
  request: 'FETCH_ACCOUNT_DETAIL_REQUEST',
  failure: 'FETCH_ACCOUNT_DETAIL_FAILURE',
  clear: 'CLEAR_ACCOUNT_DETAILS',
})
export const {
  request: fetchAccountDetails,
  success: fetchAccountDetailsSuccessful,
  failure: fetchAccountDetailsFailed,
  clear: clearAccountDetails,
} = accountDetails

export const uncollectedCharges = requestFamily<
  { accountNumber?: string; branch?: string } | undefined,
  UncollectedCharges
>('FETCH_ACCOUNT_UNCOLLECTED_CHARGE')
export const {
  request: fetchUncollectedCharge,
  success: fetchUncollectedChargeSuccess,
  failure: fetchUncollectedChargeFailed,
  clear: clearUncollectedCharge,
} = uncollectedCharges

export const accountTransactions = requestFamily<string, TransactionsPage>('FETCH_ACCOUNT_TRANSACTIONS', {
  clear: 'CLEAR_ACCOUNT_TRANSACTIONS',
})
export const {
  request: fetchAccountTransactions,
  success: fetchAccountTransactionsSuccessful,
  failure: fetchAccountTransactionsFailed,
  clear: clearAccountTransactions,
} = accountTransactions

// Loans

export const loanDetails = requestFamily<string, LoanDetails>('FETCH_LOAN_DETAILS', { clear: 'CLEAR_LOAN' })
export const {
  request: fetchLoanDetails,
  success: fetchLoanDetailsSuccessful,
  failure: fetchLoanDetailsFailed,
  clear: clearLoan,
} = loanDetails

export const loanRepayment = requestFamily<LoanRepaymentInquiry, LoanRepayments>('LOAN_REPAYMENT')
export const {
  request: loanRepaymentActivityRequest,
  success: loanRepaymentActivitySuccess,
  failure: loanRepaymentActivityFailure,
  clear: loanRepaymentActivityClear,
} = loanRepayment

// Deposits, certificates and policies

export const depositDetails = requestFamily<{ accountNumber?: string; branch?: string }, DepositDetails>(
  'FETCH_DEPOSIT_DETAILS',
  { clear: 'FETCH_DEPOSIT_DETAILS_CLEAR' },
)
export const {
  request: fetchDepositDetails,
  success: fetchDepositDetailsSuccessful,
  failure: fetchDepositDetailsFailed,
  clear: clearDepositDetails,
} = depositDetails

export const selectDeposit = defineAction<object | undefined>('SELECT_DEPOSIT')
export const selectVTC = defineAction<object | undefined>('SELECT_VTC')

export const insurance = requestFamily<{ type?: string; policyId?: string }, PolicyDetails>('INSURANCE', {
  failure: 'INSURANCE_ERROR',
})
export const {
  request: insuranceRequest,
  success: insuranceSuccess,
  failure: insuranceFailure,
  clear: clearInsurance,
} = insurance

// What every product has

/** A nickname's answer is kept with its status; readers only ask whether there is one. */
export const nickname = requestFamily<NicknameUpdate, { nickNameUpdated: boolean }>('ADD_UPDATE')
export const {
  request: addUpdateNicknameRequest,
  success: addUpdateNicknameSuccess,
  failure: addUpdateNicknameFailure,
  clear: addUpdateNicknameClear,
} = nickname

export const SetSelectedProductDetails = defineAction<SelectedProductDetails>('SELECTED_PRODUCT_DETAILS')
export const ClearProductDetails = defineAction('CLEAR_PRODUCT_DETAILS')

/** The session at the partner's where points of the telecom company are redeemed. */
export const smiles = requestFamily<void, { sessionId?: string }>('SMILES_REDEEM_ID')
export const {
  request: smilesRedeemIdRequest,
  success: smilesRedeemIdSuccessRequest,
  failure: smilesRedeemIdFailureRequest,
  clear: smilesRedeemIdClear,
} = smiles

/** These tell of a choice or a wish; the store keeps nothing of them. */
export const selectCC = defineAction<CardDetails>('SELECT_CC')
export const selectAccount = defineAction<AccountDetails>('SELECT_ACCOUNT')
export const selectLoan = defineAction<LoanDetails>('SELECT_LOAN')
export const amendFd = defineAction('AMEND_FD')

// Transactions, which arrive page by page

export const fetchTransactions = defineAction<TransactionsQuery>('FETCH_TRANSACTIONS_REQUEST')
export const fetchTransactionsSuccessful = defineAction<TransactionsPage>('FETCH_TRANSACTIONS_SUCCESS')
export const fetchTransactionsFailed = defineAction<ApiFailure>('FETCH_TRANSACTIONS_FAILURE')
export const clearTransactions = defineAction('CLEAR_TRANSACTIONS')
export const setTransactionFilter = defineAction<TransactionFilter | undefined>('SET_TRANSACTION_FILTER')

/** Marks the first page of a product's transactions as asked for. */
export const setInitTransactionsDone = defineAction<true>('TRANSACTION_INIT_REDUCER')
export const clearInitTransactions = defineAction('CLEAR_TRANSACTION_INIT_REDUCER')

type TransactionsState = {
  loading: boolean
  /** The last page, with whatever the bank says about the whole. */
  response: TransactionsPage | null
  error: ApiFailure | null
  /** What shows: every page so far, narrowed by the filter. */
  transactions: Transaction[] | null
  filterApplied: TransactionFilter | undefined
  allTransactions: Transaction[] | null
}

const noTransactions: TransactionsState = {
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

function transactionsReducer(state = noTransactions, action: UnknownAction): TransactionsState {
  if (fetchTransactions.match(action)) return { ...state, loading: true }
  if (fetchTransactionsSuccessful.match(action)) {
    const page = action.payload.transactions ?? []
    return {
      ...noTransactions,
      response: action.payload,
      filterApplied: state.filterApplied,
      transactions: [...(state.transactions ?? []), ...narrow(page, state.filterApplied)],
      allTransactions: [...(state.allTransactions ?? []), ...page],
    }
  }
  if (fetchTransactionsFailed.match(action)) return { ...noTransactions, error: action.payload }
  if (setTransactionFilter.match(action)) {
    const filterApplied = action.payload
    const shown = filterApplied?.filterByValue ? state.transactions : state.allTransactions
    return { ...state, filterApplied, transactions: shown && narrow(shown, filterApplied) }
  }
  return clearTransactions.match(action) ? noTransactions : state
}

/** Keeps what was selected last; it is replaced whole and never cleared. */
const selectionReducer =
  (select: typeof selectDeposit) =>
  (state: { selected: object | null } = { selected: null }, action: UnknownAction) =>
    select.match(action) ? { selected: action.payload ?? {} } : state

export const productsReducer = combineReducers({
  card: cardDetails.reducer,
  account: combineReducers({
    accountDetails: accountDetails.reducer,
    uncollectedCharges: uncollectedCharges.reducer,
  }),
  transactions: combineReducers({
    transactionInit: getBasicSelectReducer<object>({ select: setInitTransactionsDone, clear: clearInitTransactions }),
    transactionDetails: transactionsReducer,
  }),
  loan: combineReducers({
    loanDetails: loanDetails.reducer,
    loanRepayment: loanRepayment.reducer,
  }),
  insurance: insurance.reducer,
  depositDetails: depositDetails.reducer,
  deposit: selectionReducer(selectDeposit),
  vtc: selectionReducer(selectVTC),
  productDetails: getBasicSelectReducer<SelectedProductDetails>({
    select: SetSelectedProductDetails,
    clear: ClearProductDetails,
  }),
  nickname: nickname.reducer,
  smiles: smiles.reducer,
})
