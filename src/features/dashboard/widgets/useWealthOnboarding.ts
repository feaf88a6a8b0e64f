import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { useOnOpen } from '@/core/navigation/useOnOpen'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { setClientClassificationEligibility } from '@/features/wealth/classification/state'
import { requestWealthOnboarding, requestWealthOnboardingClear } from '@/features/products/holdings/state'

/** Whether the customer may open an investment account; `fetch` asks the bank when the screen opens. */
export function useWealthOnboarding(fetch = false) {
  const dispatch = useDispatch()
  const { response, loading, error } = useAppSelector(
    (state) => state.dashboard.widgets.productSummary.wealthOnboarding,
  )
  const data = useLast(response)

  useEffect(() => {
    if (!response) return
    const { clientClassification } = response
    dispatch(setClientClassificationEligibility({ clientClassification }))
  }, [response, dispatch])

  const fetchProductInfo = () => {
    dispatch(requestWealthOnboardingClear())
    dispatch(requestWealthOnboarding())
  }
  useOnOpen(() => {
    if (fetch) fetchProductInfo()
  })
  return { data, fetchProductInfo, loading, error }
}
