import { useEffect, useEffectEvent, useRef } from 'react'
import type { ApiFailure, RequestState } from '@/core/state/requestState'

/**
 * Hands the outcome of a request to the screen that has sent it, and to no other that is open below and reads the same
 * state. Call what it returns before the request is sent.
 */
export function useOwnOutcome(
  { response, error }: RequestState,
  { onSuccess, onError }: { onSuccess: (response: unknown) => void; onError: (error: ApiFailure) => void },
) {
  const isOurs = useRef(false)
  const take = useEffectEvent(() => {
    if (!isOurs.current || (!response && !error)) return
    isOurs.current = false
    if (response) onSuccess(response)
    else if (error) onError(error)
  })
  useEffect(() => take(), [response, error])
  return () => {
    isOurs.current = true
  }
}
