import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { useDispatch } from 'react-redux'
import { endApplication } from '@/core/network/tokens'
import { clearAuthCard } from '@/core/session/sessionActions'
import { applicationEnded } from '@/core/state/globalActions'

/** A screen that slides away still shows what it holds; in milliseconds. */
const SLIDE = 500

/**
 * For the first screen. Whoever is back there has left the application, and the next to take the phone finds nothing of
 * it: no answer that was still on its way, no token, no typed detail and no brand.
 */
export function useEndOfApplications() {
  const dispatch = useDispatch()
  const isInFront = useIsFocused()
  useEffect(() => {
    if (!isInFront) return
    endApplication()
    const forgetting = setTimeout(() => {
      dispatch(applicationEnded())
      // Whoever registers next may type less than the last one did.
      dispatch(clearAuthCard())
    }, SLIDE)
    return () => clearTimeout(forgetting)
  }, [dispatch, isInFront])
}
