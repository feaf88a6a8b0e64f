import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { requestShowFeedback } from '@/core/state/commonState'

/**
 * Shows the survey after `delay` milliseconds, once the result has been read. With `evenAfterLeaving` it is shown even
 * if the screen has unmounted by then.
 */
export function useFeedback(feedbackId: string | false, delay = 2000, { evenAfterLeaving = false } = {}) {
  const dispatch = useDispatch()
  useEffect(() => {
    if (!feedbackId) return
    const timer = setTimeout(() => dispatch(requestShowFeedback(feedbackId)), delay)
    return evenAfterLeaving ? undefined : () => clearTimeout(timer)
  }, [dispatch, feedbackId, delay, evenAfterLeaving])
}
