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

/** Asks for the offers anew. What is shown stays until the answers are there. */
export function useRefresh(askToo: () => void, isLoadingToo: boolean) {
  const dispatch = useDispatch()
  const loading = useOzaOffers(({ allOfferDetails }) => allOfferDetails.loading) || isLoadingToo
  const { refreshing, start } = useRefreshing(loading)

  const refresh = () => {
    start()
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
