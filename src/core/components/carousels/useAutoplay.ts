import { useEffect, useEffectEvent } from 'react'

/** Turns the page after `wait` milliseconds. The timer restarts when the customer turns it. */
export function useAutoplay(playing: boolean, index: number, next: () => void, wait = 5000) {
  const turn = useEffectEvent(next)
  useEffect(() => {
    if (!playing) return undefined
    const timer = setTimeout(turn, wait)
    return () => clearTimeout(timer)
  }, [playing, index, wait])
}
