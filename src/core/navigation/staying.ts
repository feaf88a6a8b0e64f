import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'
import { useIsInFront } from './useIsInFront'
import { lookAgain } from './waitingLink'

/** For each screen whose order is under way, whether it is in front. */
const staying = new Set<() => boolean>()

/** Whether the screen in front waits for an order, and so can't be left. */
export const mustStay = () => [...staying].some((isInFront) => isInFront())

/** Whether a customer waits for an order, on whichever screen. */
export const isOrderAwaited = () => staying.size > 0

/** Whether an order was sent since the customer was last on the home or the sign-in. */
let hasOrdered = false

export const hasSentOrder = () => hasOrdered

/** For the home and the sign-in: no outcome is unread there. */
export const forgetOrders = () => {
  hasOrdered = isOrderAwaited()
}

/** The sheets that ask whether to leave, and what waits for the answer. */
const questions = new Set<object>()
const held = new Set<(stays: boolean) => void>()

function answer(question: object, stays: boolean) {
  questions.delete(question)
  if (stays && questions.size > 0) return
  held.forEach((goOn) => goOn(stays))
  held.clear()
}

/**
 * For a sheet that asks whether to leave: an order that is sent meanwhile, once its price has been checked say, goes out
 * only when the customer stays. Gives what to call first when they leave.
 */
export function useLeaveQuestion(isOpen: boolean) {
  const [question] = useState({})
  // Out of sight it asks nothing.
  const isAsked = useIsInFront() && isOpen
  useEffect(() => {
    if (!isAsked) return
    questions.add(question)
    return () => answer(question, true)
  }, [isAsked, question])
  return () => answer(question, false)
}

/** Whether the customer stays who is being asked; nothing when nobody is. */
export const staysAfterAll = () =>
  questions.size > 0 ? new Promise<boolean>((goOn) => void held.add(goOn)) : undefined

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
    hasOrdered = true
    return () => {
      staying.delete(isInFront)
      lookAgain()
    }
  }, [navigation, isUnderWay])
}
