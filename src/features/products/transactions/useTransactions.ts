import { useReducer, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import { ask } from '@/core/state/defineRequest'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { PageQuery, TransactionFilter } from '../shared/types'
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
import { mayHaveMore } from './transactionQuery'

/**
 * The transactions that one page has asked for. They are its own, as another product's page may open over it; the store
 * keeps the newest answer for the pages behind a product's.
 */
export function useTransactions() {
  const dispatch = useDispatch()
  const [transactionsInfo, take] = useReducer(transactionsReducer, noTransactions)
  const [hasMore, setHasMore] = useState(false)
  const newest = useRef<PageQuery>(undefined)
  const change = (action: UnknownAction) => {
    take(action)
    dispatch(action)
  }
  return {
    transactionsInfo,
    /** Whether the bank may have entries after the last ones. */
    hasMore,
    transactionsInitInfo: useAppSelector((state) => state.products.transactions.transactionInit),
    setInitTransactionsDone: () => void dispatch(setInitTransactionsDone(true)),
    clearInitTransactions: () => void dispatch(clearInitTransactions()),
    /**
     * Asks for a page, and for those after it until there are `enough` entries. These then take the place of all from
     * `start` on.
     */
    fetchTransactions: async (query: PageQuery, start = 0, enough = 0) => {
      newest.current = query
      take(fetchTransactions(query))
      if (!start) dispatch(clearTransactions())
      const entries = (transactionsInfo.allTransactions ?? []).slice(0, start)
      for (let pageNumber = query.pageNumber; ; pageNumber++) {
        const outcome = await ask(dispatch, transactionsPage, { ...query, pageNumber }, { handleInlineError: true })
        if (newest.current !== query) return
        if (!outcome.ok) return void (outcome.error && take(fetchTransactionsFailed(outcome.error)))
        const page = outcome.response.transactions ?? []
        const isFull = mayHaveMore(entries, page, query.pageSize)
        entries.push(...page)
        if (isFull && entries.length < enough) continue
        setHasMore(isFull)
        return take(fetchTransactionsSuccessful({ ...outcome.response, transactions: entries, isWhole: true }))
      }
    },
    clearTransactions: () => {
      newest.current = undefined
      change(clearTransactions())
    },
    setFilter: (filter?: TransactionFilter) => change(setTransactionFilter(filter)),
  }
}
