import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'

/** For each screen whose order is under way, whether it is in front. */
const staying = new Set<() => boolean>()
let putOff: (() => void) | undefined

/** Whether the screen in front waits for an order, and so can't be left. */
export const mustStay = () => [...staying].some((isInFront) => isInFront())

/** Whether a customer waits for an order, on whichever screen. */
export const isOrderAwaited = () => staying.size > 0

/** Does it now, or once the screen in front has its outcome: a result ends whichever journey is in front then. */
export function whenFreeToLeave(leave: () => void) {
  if (mustStay()) putOff = leave
  else leave()
}

function catchUp() {
  const leave = putOff
  putOff = undefined
  if (leave) whenFreeToLeave(leave)
}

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
      setTimeout(catchUp)
    }
  }, [navigation, isUnderWay])
}
