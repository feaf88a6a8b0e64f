import { useEffect, useState } from 'react'

/** How long the sign of a refresh stays at least, in milliseconds, so that a quick answer does not flash. */
const SETTLE = 400

/** For `PullToRefresh`: a refresh lasts from `start` until nothing is loading any more. */
export function useRefreshing(loading: boolean) {
  const [refreshing, setRefreshing] = useState(false)
  useEffect(() => {
    if (!refreshing || loading) return
    const timer = setTimeout(() => setRefreshing(false), SETTLE)
    return () => clearTimeout(timer)
  }, [refreshing, loading])
  return { refreshing, start: () => setRefreshing(true) }
}
