import { all, call, fork, put, takeLatest } from 'redux-saga/effects'
import { ProductStatus, ProductType } from '@/core/components/products/productTypes'
import { Endpoints } from '@/core/network/endpoints'
import { makeNetworkCall, type NetworkResponse } from '@/core/network/makeNetworkCall'
import { fillPath, get, post } from '@/core/network/requests'
import { requestWorker, watchRequest } from '@/core/state/requestWorkflow'
import { readDate } from '@/core/utils/dates'
import { getErrorDetails } from '@/core/utils/errorTexts'
import { watchOlderTransactionsWorkflow } from './legacy/workflow'
import {
  accountDetails,
  cardDetails,
  cardTransactions,
  depositDetails,
  fetchTransactions,
  fetchTransactionsFailed,
  fetchTransactionsSuccessful,
  fetchUncollectedChargeFailed,
  insurance,
  loanDetails,
  loanRepayment,
  nickname,
  smiles,
  uncollectedCharges,
} from './state'
import type { LoanRepayments, TransactionsQuery, UncollectedCharges } from './types'

export function* watchCardDetailsWorkflow() {
  yield all([
    watchRequest(cardDetails, (number) => get(fillPath(Endpoints.CARD_DETAILS_ENDPOINT, 'ccNumber', number))),
    watchRequest(cardTransactions, (number) => get(fillPath(Endpoints.CARD_TRANSACTIONS_ENDPOINT, 'ccNumber', number))),
  ])
}

export function* watchAccountDetailsWorkflow() {
  yield all([
    watchRequest(
      accountDetails,
      (number) => get(fillPath(Endpoints.ACCOUNT_DETAIL_ENDPOINT, 'accountNumber', number)),
      {
        needsData: true,
      },
    ),
    watchRequest(uncollectedCharges, (account = {}) => post(Endpoints.UNCOLLECTED_CHARGES_ENDPOINT, account), {
      needsData: true,
    }),
  ])
}

/** An account's uncollected charges, for workflows that need them on their way; nothing when they can't be told. */
export function* getCharges({ accountNumber = '', branch = '' }: { accountNumber?: string; branch?: string }) {
  try {
    const request = post(Endpoints.UNCOLLECTED_CHARGES_ENDPOINT, { accountNumber, branch })
    const { data: body }: NetworkResponse<{ data?: UncollectedCharges }> = yield call(makeNetworkCall, request)
    if (body.data) return body.data
    yield put(fetchUncollectedChargeFailed(getErrorDetails(null)))
  } catch (error) {
    yield put(fetchUncollectedChargeFailed(getErrorDetails(error)))
  }
  return undefined
}

export function* watchLoanDetailsWorkflow() {
  yield watchRequest(loanDetails, (number) =>
    get(fillPath(Endpoints.LOAN_DETAILS_ENDPOINT, 'loanAccountNumber', number)),
  )
}

const timeOf = (date: Parameters<typeof readDate>[0]) => readDate(date).valueOf() || 0

export function* watchLoanRepaymentWorkflow() {
  yield watchRequest(loanRepayment, (inquiry) => post(Endpoints.LOAN_TRANSACTIONS_ENDPOINT, inquiry), {
    needsData: true,
    response: ({ data }: { data?: Partial<LoanRepayments> | null }) => {
      if (!data?.transactions) return undefined as never
      const oldestFirst = [...data.transactions].sort(
        (one, other) => timeOf(one.transactionDate) - timeOf(other.transactionDate),
      )
      return { ...data, transactions: oldestFirst }
    },
  })
}

export function* watchDepositDetailsWorkflow() {
  yield watchRequest(
    depositDetails,
    ({ accountNumber, branch }) => get(Endpoints.DEPOSIT_DETAILS_ENDPOINT(accountNumber, branch)),
    { needsData: true },
  )
}

export function* watchInsuranceWorkflow() {
  yield watchRequest(insurance, ({ type, policyId }) =>
    get(
      type === ProductStatus.LIFE_INSURANCE
        ? Endpoints.LIFE_INSURANCE_ENDPOINT(policyId)
        : Endpoints.MOTOR_INSURANCE_ENDPOINT(policyId),
    ),
  )
}

export function* watchNicknameWorkflow() {
  yield watchRequest(nickname, (update) => post(Endpoints.NICKNAME_ENDPOINT, update), {
    response: (body: object) => ({ ...body, nickNameUpdated: true }),
  })
}

export function* watchSmilesWorkflow() {
  yield watchRequest(smiles, () => get(Endpoints.SMILES_REDEEM_ID), { needsData: true })
}

const transactionEndpoints: Partial<Record<TransactionsQuery['productType'], string>> = {
  [ProductType.OzaPimAccounts]: Endpoints.ACCOUNT_TRANSACTION_OZA_STATEMENT_ENDPOINT,
  [ProductType.Account]: Endpoints.ACCOUNT_TRANSACTION_STATEMENT_ENDPOINT,
  Current: Endpoints.ACCOUNT_TRANSACTION_STATEMENT_ENDPOINT,
  [ProductType.CreditCard]: Endpoints.CARD_TRANSACTIONS_ENDPOINT,
  [ProductType.Loan]: Endpoints.LOAN_TRANSACTIONS_ENDPOINT,
}

const workerFetchTransactions = requestWorker(
  { success: fetchTransactionsSuccessful, failure: fetchTransactionsFailed },
  ({ productType, ...page }: TransactionsQuery) => {
    const endpoint = transactionEndpoints[productType]
    if (!endpoint) throw new Error(`The bank lists no transactions for ${productType}.`)
    return post(fillPath(endpoint, 'ccNumber', page.cardNumber), page)
  },
  { needsData: true },
)

export function* watchTransactionsWorkflow() {
  yield takeLatest(fetchTransactions, workerFetchTransactions)
}

export function* productsWorkflow() {
  yield all([
    fork(watchTransactionsWorkflow),
    fork(watchAccountDetailsWorkflow),
    fork(watchInsuranceWorkflow),
    fork(watchCardDetailsWorkflow),
    fork(watchLoanDetailsWorkflow),
    fork(watchNicknameWorkflow),
    fork(watchLoanRepaymentWorkflow),
    fork(watchDepositDetailsWorkflow),
    fork(watchSmilesWorkflow),
    fork(watchOlderTransactionsWorkflow),
  ])
}
