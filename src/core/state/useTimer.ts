import { useEffect, useRef } from 'react'

/** A single timeout. Setting it again replaces it, and unmounting clears it. */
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
