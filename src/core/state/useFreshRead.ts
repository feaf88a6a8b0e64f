import { useOnVisit } from '@/core/navigation/useOnOpen'
import { useReturns } from '@/core/session/useReturns'
import { useRead } from './useRead'

/** A `useRead` that asks again whenever the customer comes back to the screen or to the app; the last answer stays meanwhile. */
export const useFreshRead: typeof useRead = (read, ...given) => {
  const state = useRead(read, ...given)
  useOnVisit(() => state.loading || state.retry(), useReturns())
  return state
}
