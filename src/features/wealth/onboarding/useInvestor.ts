import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { useRead } from '@/core/state/useRead'
import { wealthOnboarding } from '@/features/products/holdings/state'
import type { onBoardStatus } from './state'

/** The customer's progress as an investor, with the home's criteria. They are fetched if the home hasn't loaded them. */
export function useInvestor(status: typeof onBoardStatus, { skip = false } = {}) {
  const criteria = useLast(useAppSelector((state) => state.dashboard.widgets.productSummary.wealthOnboarding.response))
  const missing = useRead(wealthOnboarding, undefined, { skip: skip || Boolean(criteria) })
  const { response, ...state } = useRead(status, undefined, { skip })
  if (missing.loading) return { ...state, loading: true, response: null }
  return { ...state, response: response && { ...criteria, ...response } }
}
