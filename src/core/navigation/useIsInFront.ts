import { NavigationContext } from '@react-navigation/native'
import { useContext, useSyncExternalStore } from 'react'

/** Whether no other screen lies over this one. What stands outside all screens is always in front. */
export function useIsInFront() {
  const navigation = useContext(NavigationContext)
  const subscribe = (onChange: () => void) => {
    const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)]
    return () => stops.forEach((stop) => stop?.())
  }
  return useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
}
