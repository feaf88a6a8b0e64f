import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { useIsInFront, useReturn } from '@/core/navigation/useIsInFront'
import { ask, type Outcome, type Read, type Reader, readers } from './defineRequest'
import type { ApiFailure, RequestState } from './requestState'
import { useFollowing } from './useFollowing'
import { useWhenOutdated } from './useWhenOutdated'

type Options<Response> = {
  /** Nothing is asked yet: what it takes is not known, or not valid. */
  skip?: boolean
  /**
   * Runs for each answer with data; as `onError`, once the customer is back when another screen has come to lie over
   * this one meanwhile.
   */
  onSuccess?: (response: Response) => void
  /** Runs when the bank has refused. */
  onError?: (error: ApiFailure) => void
  /** Runs when the connection has failed. Without it the screen shows that by its `error`, with a way to try again. */
  onUnheard?: (error: ApiFailure) => void
  /** See `useFreshRead`. */
  isFresh?: boolean
}

type Given<Payload, Response> = undefined extends Payload
  ? [payload?: Payload, options?: Options<Response>]
  : [payload: Payload, options?: Options<Response>]

/** How each read asks again that has failed on the page in front. */
const failed = new Set<() => void>()

/**
 * Asks when the screen opens and whenever the payload changes, and gives the answer to this very question, never one
 * that somebody else or an earlier visit got. The screen shows the error, with `retry` as the way on; a response stays
 * while the same is asked again.
 *
 * It asks again by itself when the customer comes back to the screen or the app after a while, or on another day. The
 * screen notices nothing of that unless the bank now says something else.
 *
 *   const { response, loading, error, retry } = useRead(coupon, id)
 */
export function useRead<Payload, Response>(read: Read<Payload, Response>, ...given: Given<NoInfer<Payload>, Response>) {
  const [payload, { skip = false, onSuccess, onError, onUnheard, isFresh = false } = {}] = given
  const dispatch = useDispatch()
  const { type } = read.request
  const question = skip ? undefined : JSON.stringify([type, payload])
  const [state, setState] = useFollowing<RequestState<Response>>(
    { loading: !skip, response: null, error: null },
    question ?? '',
  )
  const [tries, setTries] = useState(0)
  /** An order has changed the answer, and it hasn't been asked for again yet. */
  const isOutdated = useRef(false)
  const askedAt = useRef(0)
  const isAsking = useRef(false)
  /** What is asked again unseen. */
  const quietly = useRef<string>(undefined)

  const askAnew = () => {
    if (skip) return
    quietly.current = undefined
    setState(({ response }) => ({ loading: true, response, error: null }))
    setTries((before) => before + 1)
  }
  const followBank = () => {
    if (skip || read.lasts || isAsking.current) return
    if (isFresh) return askAnew()
    quietly.current = question
    setTries((before) => before + 1)
  }
  const askAgain = useEffectEvent(askAnew)
  /** One press on "Try again" is meant for all that failed with it. */
  const retry = () => {
    askAnew()
    for (const askToo of failed) askToo()
  }
  const followOrder = useEffectEvent<Reader>((isMeant) => {
    if (isMeant && !isMeant(payload as never)) return
    isOutdated.current = true
    askAnew()
  })
  const send = useEffectEvent((isQuiet?: boolean) =>
    ask(dispatch, read, payload as Payload, { handleInlineError: true, isQuiet }),
  )
  const saysNothingNew = useEffectEvent(
    (outcome: Outcome<Response>) =>
      !outcome.ok || (!state.error && JSON.stringify(outcome.response) === JSON.stringify(state.response)),
  )
  const show = useEffectEvent((outcome: Outcome<Response>) => {
    setState({
      loading: false,
      response: outcome.ok ? outcome.response : null,
      error: outcome.ok ? null : outcome.error,
    })
  })
  const follow = useEffectEvent((outcome: Outcome<Response>) => {
    if (!outcome.ok) return outcome.error && (outcome.error.isUnheard ? onUnheard : onError)?.(outcome.error)
    if (outcome.response !== null) onSuccess?.(outcome.response)
  })

  const whenBack = useEffectEvent(useReturn())

  useEffect(() => {
    isOutdated.current = false
    if (!question) return
    let isWanted = true
    const onReturn = whenBack()
    const isQuiet = quietly.current === question
    quietly.current = undefined
    askedAt.current = Date.now()
    isAsking.current = true
    send(isQuiet).then((outcome) => {
      if (!isWanted) return
      isAsking.current = false
      if (!outcome.ok) askedAt.current = 0
      if (isQuiet && saysNothingNew(outcome)) return
      show(outcome)
      onReturn(() => isWanted && follow(outcome))
    })
    const reader: Reader = (isMeant) => followOrder(isMeant)
    readers.set(type, (readers.get(type) ?? new Set<Reader>()).add(reader))
    return () => {
      isWanted = false
      isAsking.current = false
      readers.get(type)?.delete(reader)
    }
  }, [type, question, tries])

  useWhenOutdated(() => askedAt.current, followBank, isFresh ? 0 : undefined)

  // What lies beneath asks by itself once the customer is back, and its answer must not open anything over this page.
  const isInFront = useIsInFront()
  const isSeenToFail = isInFront && Boolean(state.error)
  useEffect(() => {
    if (!isSeenToFail) return
    const askToo = () => askAgain()
    failed.add(askToo)
    return () => void failed.delete(askToo)
  }, [isSeenToFail])

  // The screen may close with the order: the others, which show what the store holds, wait for the answer too.
  const leave = useEffectEvent(() => {
    if (isOutdated.current && payload === undefined) void send()
  })
  useEffect(() => () => leave(), [])

  return { ...state, retry }
}
