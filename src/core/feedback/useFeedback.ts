import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { requestShowFeedback } from '@/core/state/commonState'

/** Asks for the survey once the result has been read. */
export function useFeedback(feedbackId: string | false, delay = 2000) {
  const dispatch = useDispatch()
  useEffect(() => {
    if (!feedbackId) return
    const timer = setTimeout(() => dispatch(requestShowFeedback(feedbackId)), delay)
    return () => clearTimeout(timer)
  }, [dispatch, feedbackId, delay])
}
