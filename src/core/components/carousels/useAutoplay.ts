import { useEffect, useEffectEvent } from 'react'
import { useIsInFront } from '@/core/navigation/useIsInFront'

/**
 * Turns the page after `wait` milliseconds, as long as its screen is in front. The timer restarts when the customer turns
 * it.
 */
export function useAutoplay(playing: boolean, index: number, next: () => void, wait = 5000) {
  const turn = useEffectEvent(next)
  const isTurning = useIsInFront() && playing
  useEffect(() => {
    if (!isTurning) return undefined
    const timer = setTimeout(turn, wait)
    return () => clearTimeout(timer)
  }, [isTurning, index, wait])
}
