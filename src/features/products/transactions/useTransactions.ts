import { useDispatch } from 'react-redux'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { TransactionFilter, TransactionsQuery } from '../shared/types'
import {
  clearInitTransactions,
  clearTransactions,
  fetchTransactions,
  setInitTransactionsDone,
  setTransactionFilter,
} from '../state'

/** The transactions of the product that the customer is looking at. */
export function useTransactions() {
  const dispatch = useDispatch()
  const { transactionDetails, transactionInit } = useAppSelector((state) => state.products.transactions)
  return {
    transactionsInfo: transactionDetails,
    transactionsInitInfo: transactionInit,
    setInitTransactionsDone: () => void dispatch(setInitTransactionsDone(true)),
    clearInitTransactions: () => void dispatch(clearInitTransactions()),
    fetchTransactions: (query: TransactionsQuery) => void dispatch(fetchTransactions(query)),
    clearTransactions: () => void dispatch(clearTransactions()),
    setFilter: (filter?: TransactionFilter) => void dispatch(setTransactionFilter(filter)),
  }
}
