import { useDispatch } from 'react-redux'
import { Endpoints } from '@/core/network/endpoints'
import { post } from '@/core/network/requests'
import { defineOrder } from '@/core/state/defineRequest'
import { useAppSelector } from '@/core/state/useAppSelector'

/** `prop` is the name under which the bank keeps the version, such as "bioTnCVersion". */
type AcceptedTerms = { prop: string; tncVersion: string }

export const tnc = defineOrder<AcceptedTerms, unknown>('SAVE_TNC', ({ prop, tncVersion }) =>
  post(Endpoints.REQUEST_TNC, { [prop]: tncVersion }),
)
export const {
  request: saveRequestTnC,
  success: saveRequestTnCSuccess,
  failure: saveRequestTnCFailure,
  clear: saveRequestTnCClear,
} = tnc

const nothing = {}

/** Tells the bank which version of some terms the customer has accepted. */
export function useSaveTnC() {
  const dispatch = useDispatch()
  const { response, loading, error } = useAppSelector((state) => state.auth.tnc.savetnc)
  return {
    saveTnC: (terms: AcceptedTerms) => {
      dispatch(saveRequestTnC(terms))
    },
    tncData: response ?? nothing,
    tncLoading: loading,
    tncError: error,
    clearTnC: () => {
      dispatch(saveRequestTnCClear())
    },
  }
}
