import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'
import { bankToday } from '@/core/utils/dates'

/** Timers stop while the phone sleeps, so the day is checked again when the app is active. */
function eachMinute(look: () => void) {
  const listener = AppState.addEventListener('change', look)
  const timer = setInterval(look, 60_000)
  return () => {
    listener.remove()
    clearInterval(timer)
  }
}

/**
 * The bank's day, updated at midnight. Pass it to `inDays` and similar functions: without it the React compiler caches
 * the result of the first render.
 */
export const useToday = () => useSyncExternalStore(eachMinute, bankToday)
