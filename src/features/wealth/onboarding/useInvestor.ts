import { useRead } from '@/core/state/useRead'
import { useStoredRead } from '@/core/state/useStoredRead'
import { wealthOnboarding } from '@/features/products/holdings/state'
import type { onBoardStatus } from './state'

/** The criteria for the home's offers, with the customer's classification. */
export const useInvestorCriteria = (options?: { skip?: boolean }) =>
  useStoredRead(wealthOnboarding, (state) => state.dashboard.widgets.productSummary.wealthOnboarding, options)

/** The customer's progress as an investor, with the criteria. */
export function useInvestor(status: typeof onBoardStatus, { skip = false } = {}) {
  const criteria = useInvestorCriteria({ skip })
  const { response, ...state } = useRead(status, undefined, { skip })
  if (criteria.loading && !criteria.response) return { ...state, loading: true, response: null }
  return { ...state, response: response && { ...criteria.response, ...response } }
}
