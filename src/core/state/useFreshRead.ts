import { useRead } from './useRead'

/**
 * A `useRead` that refetches on every focus of the screen or the app, and shows that by `loading` and `error`. For a page
 * whose next step depends on the response.
 */
export const useFreshRead: typeof useRead = (read, ...[payload, options]) =>
  useRead(read, payload as never, { ...options, isFresh: true })
