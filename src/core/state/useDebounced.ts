import { useEffect, useState } from 'react'

/** Debounces a value: returns it once it hasn't changed for `pause` milliseconds, and the previous one until then. */
export function useDebounced<Value>(value: Value, pause: number) {
  const [settled, setSettled] = useState(value)
  useEffect(() => {
    const timer = setTimeout(() => setSettled(value), pause)
    return () => clearTimeout(timer)
  }, [value, pause])
  return settled
}
