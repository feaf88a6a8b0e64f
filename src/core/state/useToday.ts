import { useSyncExternalStore } from 'react'
import { AppState } from 'react-native'
import { bankToday } from '@/core/utils/dates'

function onceBack(look: () => void) {
  const listener = AppState.addEventListener('change', look)
  return () => listener.remove()
}

/**
 * The bank's day, also after a midnight that the screen has lived to see. Give it to `inDays` and its kin: what a component
 * reckons without it is kept from its first drawing.
 */
export const useToday = () => useSyncExternalStore(onceBack, bankToday)
