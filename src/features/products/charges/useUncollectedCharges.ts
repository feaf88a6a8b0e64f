import { useDispatch } from 'react-redux'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOutcome } from '@/core/state/useOutcome'
import { clearUncollectedCharge, fetchUncollectedCharge } from '../state'
import type { UncollectedCharges } from '../types'

/** What the bank could not yet collect from the account whose details are known. */
export function useUncollectedCharges(
  onSuccess: (charges: UncollectedCharges) => void = () => {},
  onError: (error: ApiFailure) => void = () => {},
) {
  const dispatch = useDispatch()
  const { accountDetails, uncollectedCharges } = useAppSelector((state) => state.products.account)
  const { response, error, loading } = uncollectedCharges

  useOutcome(uncollectedCharges, {
    onSuccess,
    onError: (failure) => {
      if (Object.keys(failure).length > 0) onError(failure)
    },
  })

  return {
    fetchUncollectedCharges: () => {
      const { accountNumber = '', branch = '' } = accountDetails.response ?? {}
      dispatch(clearUncollectedCharge())
      dispatch(fetchUncollectedCharge({ accountNumber, branch }))
    },
    uncollectedChargesInfo: response,
    uncollectedChargesError: error ?? {},
    uncollectedChargesLoading: loading,
    clearUncollectedCharge: () => void dispatch(clearUncollectedCharge()),
  }
}
