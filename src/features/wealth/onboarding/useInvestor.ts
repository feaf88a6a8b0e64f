import { useAppSelector } from '@/core/state/useAppSelector'
import { useLast } from '@/core/state/useLast'
import { useRead } from '@/core/state/useRead'
import type { onBoardStatus } from './state'

/** The customer's progress as an investor, with the criteria that the home page has fetched. */
export function useInvestor(status: typeof onBoardStatus, { skip = false } = {}) {
  const criteria = useLast(useAppSelector((state) => state.dashboard.widgets.productSummary.wealthOnboarding.response))
  const { response, ...state } = useRead(status, undefined, { skip })
  return { ...state, response: response && { ...criteria, ...response } }
}
