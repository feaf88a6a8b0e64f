import { useEffect, useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { clearRequestFetchAuthorization } from '@/features/digitalAuthorization/state'
import { requestOrvanClear, requestVMClear } from '../summary/state'

/** How long the sign of a refresh stays at least, in milliseconds, so that a quick answer does not flash. */
const SETTLE = 400

/**
 * Lets the customer ask for everything anew. `round` is to be the key of the home's content: mounted again, it asks by
 * itself.
 */
export function useRefresh() {
  const dispatch = useDispatch()
  const [round, setRound] = useState(0)
  const [refreshing, setRefreshing] = useState(false)
  const loading = useSelector(({ dashboard }: RootState) => {
    const { accountLoanDeposit, card } = dashboard.widgets.productSummary
    return accountLoanDeposit.loading || card.loading
  })

  useEffect(() => {
    if (!refreshing || loading) return
    const timer = setTimeout(() => setRefreshing(false), SETTLE)
    return () => clearTimeout(timer)
  }, [refreshing, loading])

  const refresh = () => {
    // These are otherwise asked for only once.
    for (const forget of [requestVMClear, requestOrvanClear, clearRequestFetchAuthorization]) dispatch(forget())
    setRefreshing(true)
    setRound(round + 1)
  }
  return { round, refreshing, refresh }
}
