import { useEffect } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { clearAccCardsSuccess } from '@/core/state/commonState'
import { useLast } from '@/core/state/useLast'
import { requestInsuranceOnboarding, requestInsuranceOnboardingClear } from '../summary/state'
import type { InsuranceCriteria } from '../summary/types'

const nothing: InsuranceCriteria = {}

/** Which insurances the bank offers to the customer; asked once the accounts and the cards are known. */
export function useInsuranceOnboarding(_fetch?: boolean) {
  const dispatch = useDispatch()
  const { isActionRestricted } = useEntitlement()
  const { cardSuccess, accountSuccess } = useSelector((state: RootState) => state.commonState.bank)
  const { response, loading, error } = useSelector(
    (state: RootState) => state.dashboard.widgets.productSummary.insuranceOnboarding,
  )
  const data = useLast(response) ?? nothing

  const isWithheld = isActionRestricted(ActionKeys.INSURANCE_APPLY)
  const isDue = Boolean(cardSuccess && accountSuccess)
  useEffect(() => {
    if (!isDue) return
    dispatch(requestInsuranceOnboardingClear())
    if (!isWithheld) dispatch(requestInsuranceOnboarding())
    dispatch(clearAccCardsSuccess())
  }, [isDue, isWithheld, dispatch])

  const fetchProductInfo = () => {
    dispatch(requestInsuranceOnboardingClear())
    dispatch(requestInsuranceOnboarding())
  }
  return { data, fetchProductInfo, loading, error }
}
