import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'
import { bankToday } from '@/core/utils/dates'

/** A phone that sleeps doesn't count, so it looks again when the app is back. */
function eachMinute(look: () => void) {
  const listener = AppState.addEventListener('change', look)
  const timer = setInterval(look, 60_000)
  return () => {
    listener.remove()
    clearInterval(timer)
  }
}

/**
 * The bank's day, also after a midnight that the screen has lived to see. Give it to `inDays` and its kin: what a component
 * reckons without it is kept from its first drawing.
 */
export const useToday = () => useSyncExternalStore(eachMinute, bankToday)
