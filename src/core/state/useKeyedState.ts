import { useState } from 'react'

/** A state of one's own that starts anew whenever its owner gives another value; `key` tells values apart. */
export function useKeyedState<Value>(given: Value, key: unknown = given) {
  const [value, setValue] = useState(given)
  const [followed, setFollowed] = useState(key)
  if (followed !== key) {
    setFollowed(key)
    setValue(given)
  }
  // The pass that notices the change is drawn again, but what it decides from the value stays.
  return [followed === key ? value : given, setValue] as const
}
