import { useEffect } from 'react'
import { useKeyedState } from './useKeyedState'

/** Reads are sent within this time after mounting, or after the response they depend on, in milliseconds. */
const SEND_DELAY = 1000

type ReadState = { loading: boolean; response?: unknown; error?: unknown }

/**
 * Whether one of these reads is loading or about to be sent. A read that depends on a failed one is never sent, so it
 * stops counting after `SEND_DELAY`. Pass `false` for a read that isn't needed.
 */
export function useIsLoading(...reads: (ReadState | false)[]) {
  const wanted = reads.filter((read) => read !== false)
  const isPending = wanted.some(({ loading }) => loading)
  const isAboutToSend = !isPending && wanted.some(({ response, error }) => !response && !error)
  const [hasTimedOut, setHasTimedOut] = useKeyedState(false, isAboutToSend)
  useEffect(() => {
    if (!isAboutToSend) return
    const timer = setTimeout(() => setHasTimedOut(true), SEND_DELAY)
    return () => clearTimeout(timer)
  }, [isAboutToSend, setHasTimedOut])
  return isPending || (isAboutToSend && !hasTimedOut)
}
