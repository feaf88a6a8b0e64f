import { useRead } from './useRead'

/**
 * A `useRead` that asks again whenever the customer comes back to the screen or to the app, however soon, and says so by
 * its `loading` and `error`: for a page whose next step depends on it.
 */
export const useFreshRead: typeof useRead = (read, ...[payload, options]) =>
  useRead(read, payload as never, { ...options, isFresh: true })
