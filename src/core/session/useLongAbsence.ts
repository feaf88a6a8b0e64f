import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { isLoggedIn } from '@/core/network/tokens'

/** After so long, in milliseconds, somebody else may hold the phone. */
const LONG = 5 * 60_000

/**
 * Runs when the app comes back after some minutes and nobody is signed in. Signed-in pages need no such care: they close
 * with the session.
 */
export function useLongAbsence(isOn: boolean, onReturn: () => void) {
  const run = useEffectEvent(onReturn)
  useEffect(() => {
    if (!isOn) return
    let leftAt = Number.POSITIVE_INFINITY
    const listener = AppState.addEventListener('change', (state) => {
      if (state === 'background') leftAt = Date.now()
      if (state !== 'active') return
      if (Date.now() - leftAt >= LONG && !isLoggedIn()) run()
      leftAt = Number.POSITIVE_INFINITY
    })
    return () => listener.remove()
  }, [isOn])
}
