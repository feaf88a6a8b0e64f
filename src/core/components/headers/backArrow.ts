import { useEffect, useSyncExternalStore } from 'react'
import { useIsInFront } from '@/core/navigation/useIsInFront'

let arrowsInFront = 0
const listeners = new Set<() => void>()

function count(more: number) {
  arrowsInFront += more
  for (const listener of listeners) listener()
}

function subscribe(listener: () => void) {
  listeners.add(listener)
  return () => void listeners.delete(listener)
}

/** Registers that a header shows the back arrow, so that messages over the header don't cover it. */
export function useBackArrow(isShown: boolean) {
  const counts = useIsInFront() && isShown
  useEffect(() => {
    if (!counts) return
    count(1)
    return () => count(-1)
  }, [counts])
}

export const useIsBackArrowInFront = () => useSyncExternalStore(subscribe, () => arrowsInFront > 0)
