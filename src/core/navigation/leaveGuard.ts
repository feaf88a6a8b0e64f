import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect } from 'react'
import { notifyPageChange } from './pageChanges'

/** For each screen that can't be left, usually because its order is pending: whether it is focused. */
const blockedScreens = new Set<() => boolean>()

/** Whether the focused screen can't be left, because its order is pending. */
export const isLeavingBlocked = () => [...blockedScreens].some((isFocused) => isFocused())

/** Whether any screen has a pending order, focused or not. */
export const isScreenWaitingForOrder = () => blockedScreens.size > 0

/** Whether an order has ended since the customer was last on the home or the sign-in. */
let hasOrdered = false

export const hasSentOrder = () => hasOrdered

export const noteOrder = () => {
  hasOrdered = true
}

/** Called on the home and the sign-in, where every outcome has been read. */
export const forgetOrders = () => {
  hasOrdered = hasOrdered && isScreenWaitingForOrder()
}

/** An open exit sheet. `stays` resolves to the customer's answer. */
type Question = { isFocused: () => boolean; stays: Promise<boolean>; answer: (stays: boolean) => void }

const questions = new Set<Question>()

let dropCount = 0

/** How often the customer has left or dismissed an exit sheet. An order that they confirmed before that isn't sent. */
export const getDropCount = () => dropCount

function dropOrders() {
  dropCount += 1
  questions.forEach(({ answer }) => answer(false))
  questions.clear()
}

/**
 * For the exit sheet. If an order is due while the sheet is open, e.g. after a price check, it waits for the customer's
 * answer, and is sent only if they stay. Returns the function to call first when they leave or dismiss the sheet.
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
    const question = { isFocused: () => navigation?.isFocused() ?? true, stays, answer }
    questions.add(question)
    return () => {
      questions.delete(question)
      answer(true)
    }
  }, [navigation, isOpen])
  return dropOrders
}

/** Resolves to whether a due order may be sent, once the customer has answered the exit sheet. Undefined if none is open. */
export function waitForExitSheet(): Promise<boolean> | undefined {
  const question = [...questions].find(({ isFocused }) => isFocused())
  // Another sheet may have replaced this one.
  return question?.stays.then((stays) => stays && (waitForExitSheet() ?? true))
}

/**
 * Blocks leaving the screen while its order is pending. Otherwise the customer could go back to the filled form and
 * send the order twice.
 */
export function useBlockLeaving(isPending: boolean) {
  const navigation = useContext(NavigationContext)
  useEffect(() => {
    if (!isPending) return
    const isFocused = () => navigation?.isFocused() ?? true
    blockedScreens.add(isFocused)
    return () => {
      blockedScreens.delete(isFocused)
      notifyPageChange()
    }
  }, [navigation, isPending])
}
