import { useDispatch } from 'react-redux'
import { sendRequest } from '@/core/state/defineRequest'
import type { RequestFamily } from '@/core/state/requestState'

/** Sends a request in the background and ignores its result, e.g. to notify the sales team on leaving. */
export function useInBackground<Payload, Response>(family: RequestFamily<Payload, Response>) {
  const dispatch = useDispatch()
  return (payload: Payload) =>
    void sendRequest(dispatch, family, payload, { handleInlineError: true, isBackground: true })
}
