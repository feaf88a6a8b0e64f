import { useReducer, useRef } from 'react'
import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import { ask } from '@/core/state/defineRequest'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { TransactionFilter, TransactionsQuery } from '../shared/types'
import {
  clearInitTransactions,
  clearTransactions,
  fetchTransactions,
  fetchTransactionsFailed,
  fetchTransactionsSuccessful,
  noTransactions,
  setInitTransactionsDone,
  setTransactionFilter,
  transactionsPage,
  transactionsReducer,
} from '../state'

/**
 * The transactions that one page has asked for. They are its own, as another product's page may open over it; the store
 * keeps the newest answer for the pages behind a product's.
 */
export function useTransactions() {
  const dispatch = useDispatch()
  const [transactionsInfo, take] = useReducer(transactionsReducer, noTransactions)
  const newest = useRef<TransactionsQuery>(undefined)
  const change = (action: UnknownAction) => {
    take(action)
    dispatch(action)
  }
  return {
    transactionsInfo,
    transactionsInitInfo: useAppSelector((state) => state.products.transactions.transactionInit),
    setInitTransactionsDone: () => void dispatch(setInitTransactionsDone(true)),
    clearInitTransactions: () => void dispatch(clearInitTransactions()),
    fetchTransactions: async (query: TransactionsQuery) => {
      newest.current = query
      take(fetchTransactions(query))
      const outcome = await ask(dispatch, transactionsPage, query, { handleInlineError: true })
      if (newest.current !== query) return
      if (outcome.ok) take(fetchTransactionsSuccessful(outcome.response))
      else if (outcome.error) take(fetchTransactionsFailed(outcome.error))
    },
    clearTransactions: () => {
      newest.current = undefined
      change(clearTransactions())
    },
    setFilter: (filter?: TransactionFilter) => change(setTransactionFilter(filter)),
  }
}
