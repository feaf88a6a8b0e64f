import { useEffect, useEffectEvent } from 'react'

/** Turns the page after a while; a page that the customer turned to stays as long as any other. */
export function useAutoplay(playing: boolean, index: number, next: () => void, wait = 5000) {
  const turn = useEffectEvent(next)
  useEffect(() => {
    if (!playing) return undefined
    const timer = setTimeout(turn, wait)
    return () => clearTimeout(timer)
  }, [playing, index, wait])
}
