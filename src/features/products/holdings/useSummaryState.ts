import { useDeferredValue } from 'react'
import type { RootState } from '@/core/app/rootReducer'
import { useAppSelector } from '@/core/state/useAppSelector'

export type Summaries = RootState['dashboard']['widgets']['productSummary']

/**
 * Reads what the bank has told of a family of products. Answers come in while the customer scrolls: what they change is
 * drawn in short steps, between which the page moves on.
 */
export const useSummaryState = <State>(select: (summaries: Summaries) => State) =>
  useDeferredValue(useNewestSummary(select))

/** The same at once, for what the customer waits for. */
export const useNewestSummary = <State>(select: (summaries: Summaries) => State) =>
  useAppSelector((state) => select(state.dashboard.widgets.productSummary))
