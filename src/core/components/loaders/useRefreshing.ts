import { useEffect, useState } from 'react'

/** The minimum duration of the refresh spinner, in milliseconds. Without it a quick response would make it flash. */
const MIN_DURATION = 400

/** For `PullToRefresh`: `refreshing` is true from `start` until nothing is loading. */
export function useRefreshing(loading: boolean) {
  const [refreshing, setRefreshing] = useState(false)
  useEffect(() => {
    if (!refreshing || loading) return
    const timer = setTimeout(() => setRefreshing(false), MIN_DURATION)
    return () => clearTimeout(timer)
  }, [refreshing, loading])
  return { refreshing, start: () => setRefreshing(true) }
}
