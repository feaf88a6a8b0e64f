import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

/** Does something once, when the screen or component opens: `useOnMount(() => dispatch(requestCoupons()))`. */
export function useOnMount(action: () => void) {
  const run = useEffectEvent(action)
  useEffect(() => {
    run()
  }, [])
}

/** Does something each time that the customer comes to the screen, also back from another one, or that `cause` changes. */
export function useOnFocus(action: () => void, cause?: unknown) {
  const isFocused = useIsFocused()
  const run = useEffectEvent(action)
  useEffect(() => {
    if (isFocused) run()
  }, [isFocused, cause])
}
