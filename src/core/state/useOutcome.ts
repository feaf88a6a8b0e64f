import { useEffect, useEffectEvent, useRef } from 'react'
import type { ApiFailure, RequestState } from './requestState'

type Handlers<Response> = { onSuccess?: (response: Response) => void; onError?: (error: ApiFailure) => void }

/**
 * Runs a handler each time that a request has ended, and at once when the store still holds an outcome:
 *
 *   useOutcome(nickname, { onSuccess: () => navigation.goBack(), onError: ({ errorCode }) => … })
 */
export function useOutcome<Response>(
  { response, error }: RequestState<Response>,
  { onSuccess, onError }: Handlers<Response>,
) {
  const tell = useEffectEvent(() => {
    if (response) onSuccess?.(response)
    else if (error) onError?.(error)
  })
  useEffect(() => tell(), [response, error])
}

/**
 * The same for the screen alone that has sent the request, and for no other that is open below and reads the same
 * state. Call what it returns before the request is sent.
 */
export function useOwnOutcome<Response>(request: RequestState<Response>, { onSuccess, onError }: Handlers<Response>) {
  const isOurs = useRef(false)
  const take = () => {
    const wasOurs = isOurs.current
    isOurs.current = false
    return wasOurs
  }
  useOutcome(request, {
    onSuccess: (response) => {
      if (take()) onSuccess?.(response)
    },
    onError: (error) => {
      if (take()) onError?.(error)
    },
  })
  return () => {
    isOurs.current = true
  }
}
