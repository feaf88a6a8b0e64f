import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { clearAccCardsSuccess } from '@/core/state/commonState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { requestInsuranceOnboarding, requestInsuranceOnboardingClear } from '@/features/products/holdings/state'
import { useSummaryState } from '@/features/products/holdings/useSummaryState'

/** The insurances that the bank offers to the customer. Fetched after the accounts and the cards. */
export function useInsuranceOnboarding() {
  const dispatch = useDispatch()
  const { isActionRestricted } = useEntitlement()
  const { cardSuccess, accountSuccess } = useAppSelector((state) => state.commonState.bank)
  const { response, loading, error } = useSummaryState((all) => all.insuranceOnboarding)
  const data = useLast(response)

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
