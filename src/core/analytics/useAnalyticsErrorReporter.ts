import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import { resetAnalyticsError } from './analyticsActions'
import { AnalyticEventType, AnalyticsProvider } from './types'
import { type AnalyticsContext, useAnalytics } from './useAnalytics'

/** Reports each recorded error once. The app shell mounts it. */
export function useAnalyticsErrorReporter() {
  const dispatch = useDispatch()
  const { fireEvents } = useAnalytics()
  const error = useSelector((state: AnalyticsContext) => state.analytics?.error)

  useEffect(() => {
    if (!error || !Object.values(error).some(Boolean)) return
    const event = {
      eventName: 'Error',
      eventData: error,
      providers: [AnalyticsProvider.MOENGAGE, AnalyticsProvider.GA],
    }
    fireEvents([event], AnalyticEventType.ERROR)
    dispatch(resetAnalyticsError())
  }, [error, fireEvents, dispatch])

  return error
}
