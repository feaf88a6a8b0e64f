import { NavigationContext } from '@react-navigation/native'
import { useContext, useLayoutEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { useInputLock } from '@/core/navigation/inputLock'
import { noteOrder, useBlockLeaving, waitForExitSheet } from '@/core/navigation/leaveGuard'
import { useDeferUntilFocus } from '@/core/navigation/useIsInFront'
import { getErrorDetails } from '@/core/utils/errorTexts'
import { never } from '@/core/utils/never'
import { sendRequest, type Order, type Outcome, type Read } from './defineRequest'
import type { ApiFailure } from './requestState'
import { afterUnmount, hasSessionEnded, type Telling, showFailure } from './showFailure'

export type OrderHandlers<Payload, Response> = Telling & {
  /** If it returns a promise, the button keeps loading until that settles. */
  onSuccess?: (response: Response, payload: Payload) => unknown
  /** Handles a refusal in place of the app's own message, which `tell` shows. */
  onError?: (error: ApiFailure, more: { payload: Payload; tell: () => void }) => unknown
  /** The same for a failed connection, when nothing was carried out. `onError` isn't called then. */
  onUnheard?: (error: ApiFailure, more: { payload: Payload; tell: () => void }) => unknown
  /** The same for an order that may have been carried out. `onError` isn't called then. */
  onLost?: (error: ApiFailure, more: { payload: Payload; tell: () => void }) => unknown
}

const nothing = () => undefined

/** Handlers for a read whose failure the page shows itself, or ignores. */
export const unreported = { onError: nothing, onUnheard: nothing }

/** Calls the handler for an outcome. A failure without a handler is shown by the app. */
export function handleOutcome<Payload, Response>(
  outcome: Outcome<Response>,
  payload: Payload,
  { onSuccess, onError, onUnheard, onLost, ...telling }: OrderHandlers<Payload, Response>,
) {
  if (outcome.ok) return onSuccess?.(outcome.response, payload)
  const { error } = outcome
  if (!error || hasSessionEnded(error)) return
  const tell = () => showFailure(error, telling)
  const handler = error.isLost ? onLost : error.isUnheard ? onUnheard : onError
  return handler ? handler(error, { payload, tell }) : tell()
}

function useSending<Payload, Response>(
  family: Order<Payload, Response> | Read<Payload, Response>,
  handlers: OrderHandlers<Payload, Response>,
) {
  const dispatch = useDispatch()
  const [waiting, setWaiting] = useState(0)
  const isSending = useRef(false)
  useBlockLeaving(family.isOrder && waiting > 0)
  useInputLock(waiting > 0)
  const deferUntilFocus = useDeferUntilFocus()
  const navigation = useContext(NavigationContext)
  /** The handlers of the last render, or undefined after unmounting. */
  const screen = useRef<typeof handlers | undefined>(handlers)
  // A layout effect, because an effect may send.
  useLayoutEffect(() => {
    screen.current = handlers
    return () => {
      screen.current = undefined
    }
  })

  const send = async (payload: Payload): Promise<Outcome<Response>> => {
    if (isSending.current || !screen.current) return { ok: false }
    isSending.current = true
    // Before `waiting` is set: some pages then remove their close control, and with it the open exit sheet.
    const question = family.isOrder && waitForExitSheet()
    if (question && (!(await question) || navigation?.isFocused() === false)) {
      isSending.current = false
      return { ok: false }
    }
    setWaiting((count) => count + 1)
    const whenFocused = deferUntilFocus()
    const answer = await sendRequest(dispatch, family, payload, {
      handleInlineError: true,
      hasLeft: () => !screen.current,
    })
    if (family.isOrder) noteOrder()
    else await new Promise<void>(whenFocused)
    isSending.current = false
    const outcome: Outcome<Response> =
      answer.ok && answer.response === null ? { ok: false, error: getErrorDetails(null) } : answer

    if (!screen.current) {
      // The screen has unmounted, but the customer must still learn how the order ended.
      if (family.isOrder) handleOutcome(outcome, payload, afterUnmount)
      return never
    }
    const handled = handleOutcome(outcome, payload, screen.current)
    const stopWaiting = () => setWaiting((count) => count - 1)
    if (handled instanceof Promise) await handled.finally(stopWaiting)
    else stopWaiting()
    return outcome
  }
  return { send, waiting: waiting > 0 }
}

type Sender<Payload, Response> = {
  /** Ignored while one is pending. The promise never resolves if the screen unmounts meanwhile. */
  send: (payload: Payload) => Promise<Outcome<Response>>
  waiting: boolean
}

/**
 * Sends an order once, and calls the handlers only for orders that this screen has sent. The app shows a failure without a
 * handler: a refusal over the filled step, a lost response on a message that ends the journey.
 *
 *   const { send, waiting } = useOrder(redemption, { onSuccess: ({ reference }) => … })
 */
export const useOrder = <Payload, Response>(
  order: Order<Payload, Response>,
  handlers: OrderHandlers<Payload, Response> = {},
): Sender<Payload, Response> => useSending(order, handlers)

/**
 * The same for a read that is sent on a press because the next step needs it. A response without data is a failure, unless
 * the read is declared with `needsData: false`:
 *
 *   const quote = await quoting.send(amount)
 *   if (quote.ok) booking.send({ quoteId: quote.response.id })
 */
export const useLazyRead = <Payload, Response>(
  read: Read<Payload, Response>,
  handlers: Omit<OrderHandlers<Payload, Response>, 'onLost' | 'lost'> = {},
): Sender<Payload, Response> => useSending(read, handlers)
