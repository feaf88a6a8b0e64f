import { useEffect } from 'react'
import { useKeyedState } from './useKeyedState'

/** So soon, in milliseconds, a question goes out once the page stands, or once the one that it hangs on is answered. */
const MOMENT = 1000

type Question = { loading: boolean; response?: unknown; error?: unknown }

/**
 * Whether an answer to one of these questions may still come. Nothing is awaited that nobody has asked for: a question
 * that hangs on an answer that failed never goes out. What isn't wanted is left out with `false`.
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
