import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { lookAgain } from './waitingLink'

/** For each screen whose order is under way, whether it is in front. */
const staying = new Set<() => boolean>()

/** Whether the screen in front waits for an order, and so can't be left. */
export const mustStay = () => [...staying].some((isInFront) => isInFront())

/** Whether a customer waits for an order, on whichever screen. */
export const isOrderAwaited = () => staying.size > 0

/**
 * Keeps the customer on the screen while its order is under way. Whoever went back now would find the filled steps of an
 * order that has gone through, and could send it again.
 */
export function useStay(isUnderWay: boolean) {
  const navigation = useContext(NavigationContext)
  useEffect(() => {
    if (!isUnderWay) return
    const isInFront = () => navigation?.isFocused() ?? true
    staying.add(isInFront)
    return () => {
      staying.delete(isInFront)
      lookAgain()
    }
  }, [navigation, isUnderWay])
}
