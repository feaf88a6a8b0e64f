import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { Dispatch } from 'redux'

type Clear = (dispatch: Dispatch) => void

const holders = new Map<Clear, number>()

/**
 * For a journey's first screen, which lies beneath all its steps and so goes by whichever way the journey ends. A screen
 * stays while it slides away; when the next journey with the same `clear` has opened by then, the state is that one's.
 */
export function useClearOnLeaving(clear: Clear) {
  const dispatch = useDispatch()
  useEffect(() => {
    const count = (change: number) => holders.set(clear, (holders.get(clear) ?? 0) + change)
    count(1)
    return () => {
      count(-1)
      if (!holders.get(clear)) clear(dispatch)
    }
  }, [clear, dispatch])
}
