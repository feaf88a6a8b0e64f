import { useState } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { useRefreshing } from '@/core/components/loaders/useRefreshing'
import { clearRequestFetchAuthorization } from '@/features/digitalAuthorization/state'
import { requestOrvanClear, requestVMClear } from '../summary/state'

/** Lets the customer ask for everything anew. With a new `round` the home's content asks by itself. */
export function useRefresh() {
  const dispatch = useDispatch()
  const [round, setRound] = useState(0)
  const loading = useSelector(({ dashboard }: RootState) => {
    const { accountLoanDeposit, card } = dashboard.widgets.productSummary
    return accountLoanDeposit.loading || card.loading
  })
  const { refreshing, start } = useRefreshing(loading)

  const refresh = () => {
    // These are otherwise asked for only once.
    for (const forget of [requestVMClear, requestOrvanClear, clearRequestFetchAuthorization]) dispatch(forget())
    start()
    setRound(round + 1)
  }
  return { round, refreshing, refresh }
}
