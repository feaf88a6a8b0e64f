import { useEffect, useRef } from 'react'

/** One thing to be done a while from now: the next one takes its place, and it ends with its component. */
export function useTimer() {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  const stop = () => clearTimeout(timer.current)
  const start = (action: () => void, wait: number) => {
    stop()
    timer.current = setTimeout(action, wait)
  }
  useEffect(() => () => clearTimeout(timer.current), [])
  return { start, stop }
}
