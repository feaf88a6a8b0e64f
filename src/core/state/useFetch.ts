import { useEffect, useEffectEvent, useRef, useState } from 'react'
import { useDispatch } from 'react-redux'
import { useDeferUntilFocus } from '@/core/navigation/useIsInFront'
import { sendRequest, type Outcome, type Read } from './defineRequest'
import type { ApiFailure, RequestState } from './requestState'
import { useKeyedState } from './useKeyedState'

export type FetchOptions<Response> = {
  /** Sends nothing: the payload is incomplete or invalid. */
  skip?: boolean
  /**
   * After an order has changed the response, shows the loading state until the new one arrives. For a page that sends the
   * response back to the bank, or offers actions that depend on it.
   */
  hidesStale?: boolean
  /** Called with each response that has data. While another screen covers this one, all handlers wait. */
  onSuccess?: (response: Response) => void
  /** Called when the bank has refused. */
  onError?: (error: ApiFailure) => void
  /** Called when the connection has failed. Without it the screen shows `error` and offers to retry. */
  onUnheard?: (error: ApiFailure) => void
}

/** Fetches a read on mount and whenever the payload changes. `useRead` adds when to refetch. */
export function useFetch<Payload, Response>(
  read: Read<Payload, Response>,
  payload: Payload,
  { skip = false, hidesStale = false, onSuccess, onError, onUnheard }: FetchOptions<Response>,
) {
  const dispatch = useDispatch()
  const key = skip ? undefined : JSON.stringify([read.request.type, payload])
  const [state, setState] = useKeyedState<RequestState<Response>>(
    { loading: !skip, response: null, error: null },
    key ?? '',
  )
  const [attempt, setAttempt] = useState({ isSilent: false })
  /** The last request. `isStale` means that an order has changed its response, and the refetch isn't sent yet. */
  const last = useRef({ sentAt: 0, isPending: false, isStale: false })
  const deferUntilFocus = useDeferUntilFocus()

  const send = (isQuiet?: boolean) => sendRequest(dispatch, read, payload, { handleInlineError: true, isQuiet })

  /** A silent refetch changes the screen only if the response differs. */
  const refetch = ({ isSilent = false, isStale = false } = {}) => {
    if (skip) return
    if (isStale) last.current.isStale = true
    if (!isSilent)
      setState(({ response }) => ({ loading: true, response: isStale && hidesStale ? null : response, error: null }))
    setAttempt({ isSilent })
  }

  const start = useEffectEvent(() => {
    // With a new payload the screen is loading, whatever the last refetch was.
    const isSilent = attempt.isSilent && !state.loading
    return { isSilent, whenFocused: deferUntilFocus(), outcome: send(isSilent) }
  })
  const isNews = useEffectEvent(
    (outcome: Outcome<Response>) =>
      outcome.ok && (Boolean(state.error) || JSON.stringify(outcome.response) !== JSON.stringify(state.response)),
  )
  const notify = useEffectEvent((outcome: Outcome<Response>) => {
    if (!outcome.ok) return outcome.error && (outcome.error.isUnheard ? onUnheard : onError)?.(outcome.error)
    if (outcome.response !== null) onSuccess?.(outcome.response)
  })

  useEffect(() => {
    last.current = { sentAt: Date.now(), isPending: Boolean(key), isStale: false }
    if (!key) return
    let isCurrent = true
    const { isSilent, whenFocused, outcome: sent } = start()
    sent.then((outcome) => {
      if (!isCurrent) return
      last.current.isPending = false
      if (!outcome.ok) last.current.sentAt = 0
      if (isSilent && !isNews(outcome)) return
      setState({
        loading: false,
        response: outcome.ok ? outcome.response : null,
        error: outcome.ok ? null : outcome.error,
      })
      whenFocused(() => isCurrent && notify(outcome))
    })
    return () => {
      isCurrent = false
      last.current.isPending = false
    }
  }, [key, attempt, setState])

  return { state, last, send, refetch }
}
