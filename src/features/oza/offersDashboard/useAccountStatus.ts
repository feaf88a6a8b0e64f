import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { useOnFocus } from '@/core/navigation/useOnMount'
import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { accountActivationStatusRequest } from '@/features/customerStatus/state'
import { isAccountActivated } from './offers'
import { AccountStatusForOffers, setAccountStatusForOffers } from './state'

/**
 * Fetches whether the customer's account is open, as some offers require one. Until it is, each focus refetches, and so
 * does the returned function.
 */
export function useAccountStatus() {
  const dispatch = useDispatch()
  const { isActionRestricted } = useEntitlement()
  const isWithheld = isActionRestricted(ActionKeys.ACCOUNT_ACTIVATIONSTATUS_VIEW)
  const { response } = useAppSelector((state) => state.dashboard.accountActivationStatus)

  const fetchStatus = () => {
    if (!isWithheld && !(response && isAccountActivated(response.state))) dispatch(accountActivationStatusRequest())
  }
  useOnFocus(fetchStatus)

  useEffect(() => {
    if (!response && !isWithheld) return
    const { ACTIVATED, NOT_YET_ACTIVATED } = AccountStatusForOffers
    dispatch(setAccountStatusForOffers(isAccountActivated(response?.state) ? ACTIVATED : NOT_YET_ACTIVATED))
  }, [response, isWithheld, dispatch])

  return fetchStatus
}
