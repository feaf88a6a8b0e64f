import { useIsFocused } from '@react-navigation/native'
import { useEffect } from 'react'
import { endApplication } from '@/core/network/tokens'
import { endApplications } from '@/core/session/endApplications'

/** Duration of the transition in milliseconds. The closing screen still shows its data until then. */
const SLIDE = 500

/**
 * For the first screen. A customer who returns to it has left the application. This drops pending responses, tokens,
 * input and the brand, so that the next person with the phone sees none of it.
 */
export function useEndOfApplications() {
  const isFocused = useIsFocused()
  useEffect(() => {
    if (!isFocused) return
    endApplication()
    const timer = setTimeout(endApplications, SLIDE)
    return () => clearTimeout(timer)
  }, [isFocused])
}
