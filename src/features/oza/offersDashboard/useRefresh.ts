import { useEffect, useState } from 'react'
import { useDispatch } from 'react-redux'
import {
  clearFetchDcOffers,
  clearFetchInsuranceOffers,
  clearFetchOffersForYou,
  clearFetchWhatsNewOffers,
  fetchAllOfferDetails,
  fetchCustomerStories,
} from './state'
import { useOzaOffers } from './useOffers'

/** How long the sign of a refresh stays at least, in milliseconds, so that a quick answer does not flash. */
const SETTLE = 400

/** Asks for the offers anew. What is shown stays until the answers are there. */
export function useRefresh(askToo: () => void, isLoadingToo: boolean) {
  const dispatch = useDispatch()
  const [refreshing, setRefreshing] = useState(false)
  const loading = useOzaOffers(({ allOfferDetails }) => allOfferDetails.loading) || isLoadingToo

  useEffect(() => {
    if (!refreshing || loading) return
    const timer = setTimeout(() => setRefreshing(false), SETTLE)
    return () => clearTimeout(timer)
  }, [refreshing, loading])

  const refresh = () => {
    setRefreshing(true)
    // Their sections ask again as soon as the bank has told which offers there are.
    for (const forget of [
      clearFetchDcOffers,
      clearFetchOffersForYou,
      clearFetchWhatsNewOffers,
      clearFetchInsuranceOffers,
    ])
      dispatch(forget())
    dispatch(fetchAllOfferDetails())
    dispatch(fetchCustomerStories({}))
    askToo()
  }
  return { refreshing, refresh }
}
