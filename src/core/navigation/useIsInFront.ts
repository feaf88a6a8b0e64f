import { NavigationContext } from '@react-navigation/native'
import { createContext, useContext, useEffect, useEffectEvent, useSyncExternalStore } from 'react'

/** True while a full-screen gate, such as the offline page, covers the app. */
export const CoveredContext = createContext(false)

/** Whether this screen is focused and no gate covers it. A component outside of all screens counts as focused. */
export function useIsInFront() {
  const navigation = useContext(NavigationContext)
  const isCovered = useContext(CoveredContext)
  const subscribe = (onChange: () => void) => {
    const subscriptions = [navigation?.addListener('focus', onChange), navigation?.addListener('blur', onChange)]
    return () => subscriptions.forEach((unsubscribe) => unsubscribe?.())
  }
  const isFocused = useSyncExternalStore(subscribe, () => navigation?.isFocused() ?? true)
  return isFocused && !isCovered
}

/**
 * Runs an effect whenever the screen comes to the front, and its cleanup when it is covered. Unlike `useIsInFront` it
 * causes no render. A changed `cause` restarts the effect.
 */
export function useWhileInFront(effect: () => void | (() => void), cause?: unknown) {
  const navigation = useContext(NavigationContext)
  const isCovered = useContext(CoveredContext)
  const run = useEffectEvent(effect)
  useEffect(() => {
    let isRunning = false
    let cleanup: void | (() => void)
    const setRunning = (shouldRun: boolean) => {
      if (shouldRun === isRunning) return
      isRunning = shouldRun
      if (isRunning) cleanup = run()
      else cleanup?.()
    }
    const update = () => setRunning(!isCovered && (navigation?.isFocused() ?? true))
    update()
    const subscriptions = [navigation?.addListener('focus', update), navigation?.addListener('blur', update)]
    return () => {
      subscriptions.forEach((unsubscribe) => unsubscribe?.())
      setRunning(false)
    }
  }, [navigation, isCovered, cause])
}

/**
 * For responses that navigate. Call the returned function when the request is sent, and pass the next step to its
 * result: that runs it immediately, or on the next focus if another screen has covered this one meanwhile. Otherwise a
 * covered screen could close the one on top.
 */
export function useDeferUntilFocus() {
  const navigation = useContext(NavigationContext)
  return () => {
    const wasFocused = navigation?.isFocused()
    return (nextStep: () => void) => {
      if (!navigation || !wasFocused || navigation.isFocused()) return nextStep()
      const unsubscribe = navigation.addListener('focus', () => {
        unsubscribe()
        nextStep()
      })
    }
  }
}
