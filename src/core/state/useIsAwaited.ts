import { useEffect, useState } from 'react'

/** The maximum time to wait, in milliseconds. */
const PATIENCE = 5000

/** Whether something is loading, but hasn't taken too long yet. For data that the customer can do without. */
export function useIsAwaited(isLoading: boolean) {
  const [isLate, setIsLate] = useState(false)
  useEffect(() => {
    if (!isLoading) return
    const timer = setTimeout(() => setIsLate(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [isLoading])
  return isLoading && !isLate
}
