import { useOnVisit } from '@/core/navigation/useOnOpen'
import type { Read } from '@/core/state/defineRequest'
import { useRead } from '@/core/state/useRead'

/** Asks again whenever the parent comes back to the screen: the child acts on another phone meanwhile. */
export function useFreshRead<Payload, Response>(read: Read<Payload, Response>, payload: Payload) {
  const state = useRead(read as Read<unknown, Response>, payload)
  useOnVisit(() => {
    if (!state.loading) state.retry()
  })
  return state
}
