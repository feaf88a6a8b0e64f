import { useEffect, useEffectEvent, useReducer, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import type { UnknownAction } from 'redux'
import { sendRequest } from '@/core/state/defineRequest'
import { useAppSelector } from '@/core/state/useAppSelector'
import type { PageQuery, TransactionFilter, TransactionsQuery } from '../shared/types'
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
import { type Days, mayHaveMore, pageSizeFor, type Period } from './transactionQuery'

/**
 * The transactions of one page. They are local state, because another product's page may cover this one. The store has
 * the latest response for the screens that open from a product's page.
 */
export function useTransactions() {
  const dispatch = useDispatch()
  const [transactionsInfo, take] = useReducer(transactionsReducer, noTransactions)
  const [hasMore, setHasMore] = useState(false)
  const [lastFailure, setLastFailure] = useState<'PAGE' | 'RENEWAL'>()
  const newest = useRef<PageQuery>(undefined)
  const change = (action: UnknownAction) => {
    take(action)
    dispatch(action)
  }
  return {
    transactionsInfo,
    /** Whether there may be further transactions. */
    hasMore,
    /** What has failed, until it is retried: a refresh of the whole list, or a page. */
    failed: transactionsInfo.error && !transactionsInfo.loading ? lastFailure : undefined,
    transactionsInitInfo: useAppSelector((state) => state.products.transactions.transactionInit),
    setInitTransactionsDone: () => void dispatch(setInitTransactionsDone(true)),
    clearInitTransactions: () => void dispatch(clearInitTransactions()),
    /**
     * Fetches a page, and further ones until there are `enough` transactions. They replace all from index `start` on.
     */
    fetchTransactions: async (query: PageQuery, start = 0, enough = 0) => {
      newest.current = query
      take(fetchTransactions(query))
      if (!start) dispatch(clearTransactions())
      // During a refresh, the previous value stays.
      if (!enough) setHasMore(true)
      const entries = (transactionsInfo.allTransactions ?? []).slice(0, start)
      for (let pageNumber = query.pageNumber; ; pageNumber++) {
        const outcome = await sendRequest(
          dispatch,
          transactionsPage,
          { ...query, pageNumber },
          { handleInlineError: true },
        )
        if (newest.current !== query) return
        if (!outcome.ok) {
          setLastFailure(enough ? 'RENEWAL' : 'PAGE')
          return void (outcome.error && take(fetchTransactionsFailed(outcome.error)))
        }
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

type Options = {
  /** The chosen period and search, not deferred. */
  period: Period
  queryFor: (days: Days) => TransactionsQuery
  /** Delays the first page. */
  isAwaited: boolean
  /** Refreshes the list when it becomes true or another number. */
  refreshList: boolean | number
}

type Fetch = {
  query: TransactionsQuery
  /** The number of transactions before the first of this query. They are of later days. */
  start: number
  /** Set by a refresh, also of an empty list: the number of transactions to replace at once. */
  enough: number
}

/** Fetches a list page by page, refreshes it, and retries what has failed. */
export function useTransactionPages({ period, queryFor, isAwaited, refreshList }: Options) {
  const { fetchTransactions, clearTransactions, setInitTransactionsDone, ...listing } = useTransactions()
  const { allTransactions, filterApplied, loading, error } = listing.transactionsInfo
  const received = allTransactions?.length ?? 0
  const last = useRef<Fetch>(undefined)

  const fetchFrom = (from: number, wanted: Fetch) => {
    last.current = wanted
    const { query, start, enough } = wanted
    const pageSize = pageSizeFor(period.search, filterApplied, enough)
    const page = Math.floor((from - start) / pageSize)
    void fetchTransactions({ ...query, pageNumber: page + 1, pageSize }, start + page * pageSize, enough)
  }
  const reload = (days: Days) => {
    clearTransactions()
    fetchFrom(0, { query: queryFor(days), start: 0, enough: 0 })
  }

  const open = useEffectEvent(() => {
    reload(period)
    setInitTransactionsDone()
  })
  useEffect(() => {
    if (!isAwaited) open()
  }, [isAwaited])
  // Keeps the scroll position: the list is replaced only once as many transactions have been refetched.
  const refresh = useEffectEvent(() => fetchFrom(0, { query: queryFor(period), start: 0, enough: received || 1 }))
  useEffect(() => {
    if (refreshList) refresh()
  }, [refreshList])

  return {
    ...listing,
    retry: () => {
      const wanted = last.current
      if (wanted) fetchFrom(wanted.enough ? 0 : received, wanted)
    },
    reload,
    /** Appends the transactions of earlier days, once the current period is complete. */
    fetchEarlier: (days: Days) => fetchFrom(received, { query: queryFor(days), start: received, enough: 0 }),
    fetchMore: () => {
      const before = last.current
      if (before && allTransactions && listing.hasMore && !loading && !error)
        fetchFrom(received, { ...before, enough: 0 })
    },
  }
}
