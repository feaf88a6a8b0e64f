import { useIsFocused } from '@react-navigation/native'
import type { Read } from '@/core/state/defineRequest'
import { useLast } from '@/core/state/useLast'
import { useRead } from '@/core/state/useRead'

/** For the pages in the tabs, which a parent changes from elsewhere: asks on each visit, and shows the last answer meanwhile. */
export function useVisitRead<Payload, Response>(read: Read<Payload, Response>, payload: Payload) {
  const state = useRead(read as Read<unknown, Response>, payload, { skip: !useIsFocused() })
  const last = useLast(state.response)
  return { ...state, response: state.error ? null : last }
}
