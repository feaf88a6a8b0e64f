import { useEffect } from 'react'
import { useKeyedState } from './useKeyedState'

/** Reads are sent within this time after mounting, or after the response they depend on, in milliseconds. */
const MOMENT = 1000

type Question = { loading: boolean; response?: unknown; error?: unknown }

/**
 * Whether one of these reads is loading or about to be sent. A read that depends on a failed one is never sent, so it
 * doesn't count after a moment. Pass `false` for a read that isn't needed.
 */
export function useIsLoading(...questions: (Question | false)[]) {
  const wanted = questions.filter((question) => question !== false)
  const isUnderWay = wanted.some(({ loading }) => loading)
  const isAboutToAsk = !isUnderWay && wanted.some(({ response, error }) => !response && !error)
  const [isOver, setIsOver] = useKeyedState(false, isAboutToAsk)
  useEffect(() => {
    if (!isAboutToAsk) return
    const timer = setTimeout(() => setIsOver(true), MOMENT)
    return () => clearTimeout(timer)
  }, [isAboutToAsk, setIsOver])
  return isUnderWay || (isAboutToAsk && !isOver)
}
