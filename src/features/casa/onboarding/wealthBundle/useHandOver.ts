import { useDispatch } from 'react-redux'
import { finishJourney } from '@/core/navigation/navigationService'
import {
  ROUTE_INLIGIBLY_SUCCESS,
  ROUTE_INVESTMENT_PORTFOLIO,
  ROUTE_NTB_WEALTH_ONBOARDING,
} from '@/core/navigation/routeNames'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLazyRead } from '@/core/state/useOrder'
import { ProductTypes } from '../../shared/casaConstants'
import { customerMoreInfoSelector } from '../customerRecord'
import { errorIdOf } from '../errors/errorIdOf'
import { WEALTH_BUNDLE_ERROR_CODES } from './products'
import { activeProductsSelector, eligibilityCheck, isNTBWealthJourneySelector, setWealthNTBClient } from './state'

/** For the end of account opening: whether the customer opened the account to invest, and how to continue there. */
export function useHandOver() {
  const dispatch = useDispatch()
  const isAwaited = useAppSelector(isNTBWealthJourneySelector)
  const userSelectedProducts = useAppSelector(activeProductsSelector)
  const { productType } = useAppSelector(customerMoreInfoSelector).selectedProductDetails
  const { send, waiting } = useLazyRead(eligibilityCheck, {
    onSuccess: ({ eligible }) => {
      if (eligible === false) return finishJourney(ROUTE_INLIGIBLY_SUCCESS)
      dispatch(setWealthNTBClient({ casaAccountCreated: true }))
      // The products chosen before are conventional, so the holder of an Islamic account has to choose again.
      finishJourney(productType === ProductTypes.ISLAMIC ? ROUTE_INVESTMENT_PORTFOLIO : ROUTE_NTB_WEALTH_ONBOARDING)
    },
    onError: (error, { tell }) => {
      const codes = [errorIdOf(error), error.errorId, error.errorCode]
      if (codes.some((code) => code && WEALTH_BUNDLE_ERROR_CODES.includes(code))) finishJourney(ROUTE_INLIGIBLY_SUCCESS)
      else tell()
    },
  })
  return { isAwaited, handOver: () => send({ data: { userSelectedProducts } }), waiting }
}
