import { useEffect, useEffectEvent } from 'react'
import { AppState } from 'react-native'
import { isLoggedIn } from '@/core/network/tokens'

/** After this time in the background, in milliseconds, somebody else may be holding the phone. */
const LONG = 5 * 60_000

/**
 * Calls back when the app resumes after five minutes and nobody is signed in. Signed-in pages don't need this: they
 * close with the session.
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
