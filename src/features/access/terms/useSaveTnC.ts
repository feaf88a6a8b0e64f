import { showRepeatable } from '@/core/state/showFailure'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { type AcceptedTerms, tnc } from './saveTnc'

/** Stores the accepted version of some terms at the bank. `saveTnC` resolves to whether that succeeded. */
export function useSaveTnC() {
  // Terms can be accepted twice, so a lost response is handled like any other failure.
  const { send } = useOrder(tnc, { onLost: showRepeatable })
  return {
    saveTnC: async (terms: AcceptedTerms) => (await send(terms)).ok,
    // From the store, because the terms page shows the loading state of a request that a covered screen sends.
    tncLoading: useAppSelector((state) => state.auth.tnc.savetnc.loading),
  }
}
