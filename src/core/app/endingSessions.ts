import type { UnknownAction } from 'redux'
import { REQUEST_RESET } from '@/core/state/globalActions'

type Lasting = { app: unknown; device: unknown }

/** On a reset every slice but `app` and `device` starts anew. */
export const endingSessions =
  <State extends Lasting>(slices: (state: State | undefined, action: UnknownAction) => State) =>
  (state: State | undefined, action: UnknownAction): State =>
    slices(state && action.type === REQUEST_RESET ? ({ app: state.app, device: state.device } as State) : state, action)
