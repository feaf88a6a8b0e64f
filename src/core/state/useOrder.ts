import { NavigationContext } from '@react-navigation/native'
import { useContext, useLayoutEffect, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { useInputLock } from '@/core/navigation/inputLock'
import { noteOrder, staysAfterAll, useStay } from '@/core/navigation/staying'
import { useReturn } from '@/core/navigation/useIsInFront'
import { getErrorDetails } from '@/core/utils/errorTexts'
import { never } from '@/core/utils/never'
import { sendRequest, type Order, type Outcome, type Read } from './defineRequest'
import type { ApiFailure } from './requestState'
import { afterUnmount, hasSessionEnded, type Telling, tellFailure } from './tellFailure'

export type OrderHandlers<Payload, Response> = Telling & {
  /** The button waits on for a handler that is async. */
  onSuccess?: (response: Response, payload: Payload) => unknown
  /** Takes over telling what the bank has refused; `tell` leaves a failure to the app after all. */
  onError?: (error: ApiFailure, more: { payload: Payload; tell: () => void }) => unknown
  /** The same where the connection failed and nothing was carried out. `onError` never hears of that. */
  onUnheard?: (error: ApiFailure, more: { payload: Payload; tell: () => void }) => unknown
  /** The same for an order that may have gone through. `onError` never hears of those. */
  onLost?: (error: ApiFailure, more: { payload: Payload; tell: () => void }) => unknown
}

const nothing = () => undefined

/** For a question whose failure the page shows by itself, or does without. */
export const unreported = { onError: nothing, onUnheard: nothing }

/** Hands an outcome to its handler, and tells the customer of a failure that has none. */
export function handleOutcome<Payload, Response>(
  outcome: Outcome<Response>,
  payload: Payload,
  { onSuccess, onError, onUnheard, onLost, ...telling }: OrderHandlers<Payload, Response>,
) {
  if (outcome.ok) return onSuccess?.(outcome.response, payload)
  const { error } = outcome
  if (!error || hasSessionEnded(error)) return
  const tell = () => tellFailure(error, telling)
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
  useStay(family.isOrder && waiting > 0)
  useInputLock(waiting > 0)
  const whenBack = useReturn()
  const navigation = useContext(NavigationContext)
  /** The handlers of the last render; none once the screen has gone. */
  const screen = useRef<typeof handlers | undefined>(handlers)
  // Before any effect runs, for an effect may send.
  useLayoutEffect(() => {
    screen.current = handlers
    return () => {
      screen.current = undefined
    }
  })

  const send = async (payload: Payload): Promise<Outcome<Response>> => {
    if (isSending.current || !screen.current) return { ok: false }
    isSending.current = true
    // Before anything waits: some pages take their close control away then, and its question with it.
    const question = family.isOrder && staysAfterAll()
    if (question && (!(await question) || navigation?.isFocused() === false)) {
      isSending.current = false
      return { ok: false }
    }
    setWaiting((count) => count + 1)
    const onReturn = whenBack()
    const answer = await sendRequest(dispatch, family, payload, {
      handleInlineError: true,
      hasLeft: () => !screen.current,
    })
    if (family.isOrder) noteOrder()
    else await new Promise<void>(onReturn)
    isSending.current = false
    const outcome: Outcome<Response> =
      answer.ok && answer.response === null ? { ok: false, error: getErrorDetails(null) } : answer

    if (!screen.current) {
      // The customer has gone elsewhere, and still has to know.
      if (family.isOrder) handleOutcome(outcome, payload, afterUnmount)
      return never
    }
    const handling = handleOutcome(outcome, payload, screen.current)
    const stopWaiting = () => setWaiting((count) => count - 1)
    if (handling instanceof Promise) await handling.finally(stopWaiting)
    else stopWaiting()
    return outcome
  }
  return { send, waiting: waiting > 0 }
}

type Sender<Payload, Response> = {
  /** Ignored while one is under way. What awaits the outcome goes no further once the screen has gone. */
  send: (payload: Payload) => Promise<Outcome<Response>>
  waiting: boolean
}

/**
 * Sends an order, once, and runs the handlers for this screen's own sending alone. A failure that has no handler is told
 * by the app: a refusal over the filled step, a lost answer on a message that ends the journey.
 *
 *   const { send, waiting } = useOrder(redemption, { onSuccess: ({ reference }) => … })
 */
export const useOrder = <Payload, Response>(
  order: Order<Payload, Response>,
  handlers: OrderHandlers<Payload, Response> = {},
): Sender<Payload, Response> => useSending(order, handlers)

/**
 * The same for a read that a press asks for and the next step needs, so an answer without data is a failure, unless the
 * read is declared with `needsData: false`:
 *
 *   const quote = await quoting.send(amount)
 *   if (quote.ok) booking.send({ quoteId: quote.response.id })
 */
export const useLazyRead = <Payload, Response>(
  read: Read<Payload, Response>,
  handlers: Omit<OrderHandlers<Payload, Response>, 'onLost' | 'lost'> = {},
): Sender<Payload, Response> => useSending(read, handlers)
