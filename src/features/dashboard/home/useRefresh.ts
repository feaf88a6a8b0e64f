import { useState } from 'react'
import { useDispatch } from 'react-redux'
import { useRefreshing } from '@/core/components/loaders/useRefreshing'
import { useAppSelector } from '@/core/state/useAppSelector'
import { clearRequestFetchAuthorization } from '@/features/digitalAuthorization/state'
import { requestOrvanClear, requestVMClear } from '@/features/products/holdings/state'

/** Pull to refresh. The content of the home refetches when `round` changes. */
export function useRefresh() {
  const dispatch = useDispatch()
  const [round, setRound] = useState(0)
  const loading = useAppSelector(({ dashboard }) => {
    const { accountLoanDeposit, card } = dashboard.widgets.productSummary
    return accountLoanDeposit.loading || card.loading
  })
  const { refreshing, start } = useRefreshing(loading)

  const refresh = () => {
    // These are otherwise fetched only once.
    for (const clear of [requestVMClear, requestOrvanClear, clearRequestFetchAuthorization]) dispatch(clear())
    start()
    setRound(round + 1)
  }
  return { round, refreshing, refresh }
}
