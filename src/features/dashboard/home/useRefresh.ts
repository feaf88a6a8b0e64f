import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { useRefreshing } from '@/core/components/loaders/useRefreshing'
import { useAppSelector } from '@/core/state/useAppSelector'
import { clearRequestFetchAuthorization } from '@/features/digitalAuthorization/state'
import { requestOrvanClear, requestVMClear } from '@/features/products/holdings/state'

/** Lets the customer ask for everything anew. With a new `round` the home's content asks by itself. */
export function useRefresh() {
  const dispatch = useDispatch()
  const [round, setRound] = useState(0)
  const loading = useAppSelector(({ dashboard }) => {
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
