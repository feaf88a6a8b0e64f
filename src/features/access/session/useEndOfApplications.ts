import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { endApplication } from '@/core/network/tokens'
import { endApplications } from '@/core/session/endApplications'

/** A screen that slides away still shows what it holds; in milliseconds. */
const SLIDE = 500

/**
 * For the first screen. Whoever is back there has left the application, and the next to take the phone finds nothing of
 * it: no answer that was still on its way, no token, no typed detail and no brand.
 */
export function useEndOfApplications() {
  const isInFront = useIsFocused()
  useEffect(() => {
    if (!isInFront) return
    endApplication()
    const sliding = setTimeout(endApplications, SLIDE)
    return () => clearTimeout(sliding)
  }, [isInFront])
}
