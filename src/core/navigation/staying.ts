import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { lookAgain } from './waitingLink'

/** For each screen whose order is under way, whether it is in front. */
const staying = new Set<() => boolean>()

/** Whether the screen in front waits for an order, and so can't be left. */
export const mustStay = () => [...staying].some((isInFront) => isInFront())

/** Whether a customer waits for an order, on whichever screen. */
export const isOrderAwaited = () => staying.size > 0

/** Whether an order was answered since the customer was last on the home or the sign-in. */
let hasOrdered = false

export const hasSentOrder = () => hasOrdered

export const noteOrder = () => {
  hasOrdered = true
}

/** For the home and the sign-in: no outcome is unread there. */
export const forgetOrders = () => {
  hasOrdered = hasOrdered && isOrderAwaited()
}

/** An open sheet that asks whether to leave. */
type Question = { isInFront: () => boolean; stays: Promise<boolean>; answer: (stays: boolean) => void }

const questions = new Set<Question>()

function leave() {
  questions.forEach(({ answer }) => answer(false))
  questions.clear()
}

/**
 * For a sheet that asks whether to leave: an order that is sent meanwhile, once its price has been checked say, goes out
 * only when the customer stays. Gives what to call first when they leave.
 */
export function useLeaveQuestion(isOpen: boolean) {
  const navigation = useContext(NavigationContext)
  useEffect(() => {
    if (!isOpen) return
    let answer = (_stays: boolean) => {}
    const stays = new Promise<boolean>((resolve) => {
      answer = resolve
    })
    // While the network is lost, the question is hidden but still open.
    const question = { isInFront: () => navigation?.isFocused() ?? true, stays, answer }
    questions.add(question)
    return () => {
      questions.delete(question)
      answer(true)
    }
  }, [navigation, isOpen])
  return leave
}

/** Whether the customer stays who is being asked; nothing when nobody is. */
export function staysAfterAll(): Promise<boolean> | undefined {
  const question = [...questions].find(({ isInFront }) => isInFront())
  // Another question may have taken its place.
  return question?.stays.then((stays) => stays && (staysAfterAll() ?? true))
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
      lookAgain()
    }
  }, [navigation, isUnderWay])
}
