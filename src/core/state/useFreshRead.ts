import { useOnVisit } from '@/core/navigation/useOnOpen'
import { useRead } from './useRead'

/** A `useRead` that asks again whenever the customer comes back to the screen; the last answer stays meanwhile. */
export const useFreshRead: typeof useRead = (read, ...given) => {
  const state = useRead(read, ...given)
  useOnVisit(() => state.loading || state.retry())
  return state
}
