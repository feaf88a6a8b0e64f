import { useState } from 'react'

/** A value, or the last one there was: what is shown stays in sight while the bank is asked again. */
export function useLast<Value>(value: Value) {
  const [last, setLast] = useState(value)
  if (value && value !== last) setLast(value)
  return value || last
}
