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

/** A header says that it shows the way back, so that what lies over the header keeps clear of it. */
export function useBackArrow(isShown: boolean) {
  const counts = useIsInFront() && isShown
  useEffect(() => {
    if (!counts) return
    count(1)
    return () => count(-1)
  }, [counts])
}

export const useIsBackArrowInFront = () => useSyncExternalStore(subscribe, () => arrowsInFront > 0)
