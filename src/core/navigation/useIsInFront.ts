import { NavigationContext } from '@react-navigation/native'
import { createContext, useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react'

/** True for all that a page of the app itself lies over, such as the one that tells of a lost network. */
export const CoveredContext = createContext(false)

/** Whether nothing lies over this screen. What stands outside all screens is in front of them. */
export function useIsInFront() {
  const navigation = useContext(NavigationContext)
  const isCovered = useContext(CoveredContext)
  const subscribe = (onChange: () => void) => {
    const stops = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)]
    return () => stops.forEach((stop) => stop?.())
  }
  const isFocused = useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
  return isFocused && !isCovered
}

/**
 * An effect that begins whenever nothing lies over this screen any more, and ends when something does: unlike
 * `useIsInFront` it draws nothing anew. A `cause` that changes begins it again.
 */
export function useWhileInFront(begin: () => void | (() => void), cause?: unknown) {
  const navigation = useContext(NavigationContext)
  const isCovered = useContext(CoveredContext)
  const run = useEffectEvent(begin)
  useEffect(() => {
    let isOn = false
    let end: void | (() => void)
    const turn = (isInFront: boolean) => {
      if (isInFront === isOn) return
      isOn = isInFront
      if (isOn) end = run()
      else end?.()
    }
    const look = () => turn(!isCovered && (navigation?.isFocused() ?? true))
    look()
    const stops = [navigation?.addListener('focus', look), navigation?.addListener('blur', look)]
    return () => {
      stops.forEach((stop) => stop?.())
      turn(false)
    }
  }, [navigation, isCovered, cause])
}

/**
 * For an answer that leads on from its screen. Called when the question goes out, it gives what runs the next step: at
 * once, or when the customer is back, if another screen has come to lie over this one meanwhile. Else a page that nobody
 * looks at would close the one in front.
 */
export function useReturn() {
  const navigation = useContext(NavigationContext)
  return () => {
    const wasInFront = navigation?.isFocused()
    return (goOn: () => void) => {
      if (!navigation || !wasInFront || navigation.isFocused()) return goOn()
      const stop = navigation.addListener('focus', () => {
        stop()
        goOn()
      })
    }
  }
}
