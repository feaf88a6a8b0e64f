import { useDeferredValue, useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { useOnMount } from '@/core/navigation/useOnMount'
import { useLastResponse } from '@/core/state/useLastResponse'
import { setClientClassificationEligibility } from '@/features/wealth/classification/state'
import { requestWealthOnboarding, requestWealthOnboardingClear } from '@/features/products/holdings/state'
import { useSummaryState } from '@/features/products/holdings/useSummaryState'

/** Whether the customer can open an investment account. With `fetch`, it is refetched when the screen mounts. */
export function useWealthOnboarding(fetch = false) {
  const dispatch = useDispatch()
  const { response, loading, error } = useSummaryState((all) => all.wealthOnboarding)
  const data = useDeferredValue(useLastResponse(({ dashboard }) => dashboard.widgets.productSummary.wealthOnboarding))

  useEffect(() => {
    if (!response) return
    const { clientClassification } = response
    dispatch(setClientClassificationEligibility({ clientClassification }))
  }, [response, dispatch])

  const fetchProductInfo = () => {
    dispatch(requestWealthOnboardingClear())
    dispatch(requestWealthOnboarding())
  }
  useOnMount(() => {
    if (fetch) fetchProductInfo()
  })
  return { data, fetchProductInfo, loading, error }
}
