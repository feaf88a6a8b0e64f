import { all, put, takeEvery, takeLatest } from 'redux-saga/effects'
import { ProductType } from '@/core/components/products/productTypes'
import {
  cardTransactions,
  clearAccountTransactions,
  clearCardTransactions,
  clearTransactions,
  fetchAccountTransactions,
  fetchTransactions,
  fetchTransactionsSuccessful,
} from '../state'

function* clear() {
  yield put(clearTransactions())
}

function* fetchForAccount({ payload: accountNumber }: ReturnType<typeof fetchAccountTransactions>) {
  yield put(clearTransactions())
  yield put(fetchTransactions({ productType: ProductType.Account, accountNumber }))
}

function* keepForCard({ payload: page }: ReturnType<typeof cardTransactions.success>) {
  yield put(clearTransactions())
  if (page) yield put(fetchTransactionsSuccessful(page))
}

/** Maps the transaction actions of the older pages to those of the newer ones, which share their state. */
export function* watchOlderTransactionsWorkflow() {
  yield all([
    takeEvery([clearCardTransactions, clearAccountTransactions], clear),
    takeLatest(fetchAccountTransactions, fetchForAccount),
    takeLatest(cardTransactions.success, keepForCard),
  ])
}
