import { useState } from 'react'

/** The value, or the last one that was truthy. Keeps a response on the screen during a refetch. */
export function useLast<Value>(value: Value) {
  const [last, setLast] = useState(value)
  if (value && value !== last) setLast(value)
  return value || last
}
