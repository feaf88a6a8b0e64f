import { useDispatch } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { getActionKeys, OzaOffers } from './offers'
import {
  clearInquireInsuranceStatus,
  clearInquireVtcStatus,
  fetchAllOfferDetails,
  inquireInsuranceStatus,
  inquireVtcStatus,
} from './state'

type OzaOffersState = RootState['offersDashboard']['ozaOffers']

export const useOzaOffers = <Selected>(select: (offers: OzaOffersState) => Selected) =>
  useAppSelector((state) => select(state.offersDashboard.ozaOffers))

/** The list of offers that the bank has chosen for the customer, and the function that fetches it. */
export function useFetchAllOfferDetails() {
  const dispatch = useDispatch()
  return {
    getAllOfferDetails: () => void dispatch(fetchAllOfferDetails()),
    allOfferDetails: useOzaOffers(({ allOfferDetails }) => allOfferDetails),
  }
}

/** Whether the customer may buy insurance. Fetches only with `shouldInquire`, and if the bank doesn't restrict it. */
export function useInquireInsuranceStatus(shouldInquire = false) {
  const dispatch = useDispatch()
  const { isRestrictedKeys } = useEntitlement()
  return {
    inquireInsuranceStatus: () => {
      if (!shouldInquire || isRestrictedKeys(getActionKeys(OzaOffers.INSURANCE))) return
      dispatch(clearInquireInsuranceStatus())
      dispatch(inquireInsuranceStatus())
    },
    insuranceOffers: useOzaOffers(({ insuranceOffers }) => insuranceOffers.status.response),
  }
}

/** The texts about the next draw of the prize certificates. */
export function useInquireVtcStatus(shouldInquire = false) {
  const dispatch = useDispatch()
  const { isRestrictedKeys } = useEntitlement()
  return {
    inquireVtcStatus: () => {
      if (!shouldInquire || isRestrictedKeys(getActionKeys(OzaOffers.VTC))) return
      dispatch(clearInquireVtcStatus())
      dispatch(inquireVtcStatus())
    },
    vtcOffers: useOzaOffers(({ vtcOffers }) => vtcOffers.status.response),
  }
}
