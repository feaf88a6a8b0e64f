import { tellRepeatable } from '@/core/state/tellFailure'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { type AcceptedTerms, tnc } from './saveTnc'

/** Tells the bank which version of some terms the customer has accepted; `saveTnC` says whether it has taken note. */
export function useSaveTnC() {
  // Accepting a second time does no harm, so a lost answer is a failure like any other.
  const { send } = useOrder(tnc, { onLost: tellRepeatable })
  return {
    saveTnC: async (terms: AcceptedTerms) => (await send(terms)).ok,
    // The page of the terms waits for what the screen beneath it sends.
    tncLoading: useAppSelector((state) => state.auth.tnc.savetnc.loading),
  }
}
