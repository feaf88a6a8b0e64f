import { useDeferredValue } from 'react'
import type { RootState } from '@/core/app/rootReducer'
import { useAppSelector } from '@/core/state/useAppSelector'

export type Summaries = RootState['dashboard']['widgets']['productSummary']

/**
 * Reads the summaries of the customer's products. Responses arrive while the customer scrolls, so their changes are
 * rendered with low priority.
 */
export const useSummaryState = <State>(select: (summaries: Summaries) => State) =>
  useDeferredValue(useNewestSummary(select))

/** The same without the delay, for data that the customer is waiting for. */
export const useNewestSummary = <State>(select: (summaries: Summaries) => State) =>
  useAppSelector((state) => select(state.dashboard.widgets.productSummary))
