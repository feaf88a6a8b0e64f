import { useState } from 'react'

/** A `useState` that is reset whenever `key` changes; by default the given value is the key. */
export function useKeyedState<Value>(given: Value, key: unknown = given) {
  const [value, setValue] = useState(given)
  const [lastKey, setLastKey] = useState(key)
  if (lastKey !== key) {
    setLastKey(key)
    setValue(given)
  }
  // React renders again after the reset, but callers must not see the old value even in this render.
  return [lastKey === key ? value : given, setValue] as const
}
