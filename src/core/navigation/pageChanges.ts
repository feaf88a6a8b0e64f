const listeners = new Set<() => void>()

/** For code that waits until the page may be replaced, e.g. by a tapped link. Returns the unsubscribe function. */
export function subscribeToPageChanges(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Call this when the page may have become free: a screen has closed, an order has ended, the session is confirmed. */
export const notifyPageChange = () => void setTimeout(() => listeners.forEach((listener) => listener()))
