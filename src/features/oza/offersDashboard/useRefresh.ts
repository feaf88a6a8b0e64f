import { useDispatch } from 'react-redux'
import { useRefreshing } from '@/core/components/loaders/useRefreshing'
import {
  clearFetchDcOffers,
  clearFetchInsuranceOffers,
  clearFetchOffersForYou,
  clearFetchWhatsNewOffers,
  fetchAllOfferDetails,
  fetchCustomerStories,
} from './state'
import { useOzaOffers } from './useOffers'

/** Refetches the offers. The page keeps its content until the responses arrive. */
export function useRefresh(refetchOthers: () => void, isLoadingOthers: boolean) {
  const dispatch = useDispatch()
  const loading = useOzaOffers(({ allOfferDetails }) => allOfferDetails.loading) || isLoadingOthers
  const { refreshing, start } = useRefreshing(loading)

  const refresh = () => {
    start()
    // The sections refetch these after the response with the list of offers.
    for (const forget of [
      clearFetchDcOffers,
      clearFetchOffersForYou,
      clearFetchWhatsNewOffers,
      clearFetchInsuranceOffers,
    ])
      dispatch(forget())
    dispatch(fetchAllOfferDetails())
    dispatch(fetchCustomerStories({}))
    refetchOthers()
  }
  return { refreshing, refresh }
}
