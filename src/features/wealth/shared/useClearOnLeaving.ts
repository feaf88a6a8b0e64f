import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import type { Dispatch } from 'redux'

type Clear = (dispatch: Dispatch) => void

const holders = new Map<Clear, number>()

/**
 * Clears a journey's state when its first screen unmounts, which happens however the journey ends. A screen stays
 * mounted during its closing transition. If the next journey with the same `clear` has mounted by then, the state
 * belongs to that journey and isn't cleared.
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
