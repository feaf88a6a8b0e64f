import { useState } from 'react'

/** A state of one's own that starts anew whenever its owner gives another value; `key` tells values apart. */
export function useFollowing<Value>(given: Value, key: unknown = given) {
  const [value, setValue] = useState(given)
  const [followed, setFollowed] = useState(key)
  if (followed !== key) {
    setFollowed(key)
    setValue(given)
  }
  return [value, setValue] as const
}
