import { useIsFocused } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'

/** Runs the action once, when the component mounts: `useOnMount(() => dispatch(requestCoupons()))`. */
export function useOnMount(action: () => void) {
  const run = useEffectEvent(action)
  useEffect(() => {
    run()
  }, [])
}

/** Runs the action whenever the screen is focused, also after Back, and when `cause` changes meanwhile. */
export function useOnFocus(action: () => void, cause?: unknown) {
  const isFocused = useIsFocused()
  const run = useEffectEvent(action)
  useEffect(() => {
    if (isFocused) run()
  }, [isFocused, cause])
}
