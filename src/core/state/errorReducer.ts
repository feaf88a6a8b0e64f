import type { UnknownAction } from 'redux'
import {
  ERROR_FOUND,
  LOGOUT_FULLFILLED,
  LOGOUT_REJECTED,
  type Notice,
  REQUEST_RESET,
  RESET_ERROR,
} from './globalActions'

type ErrorState = { error: Notice | null; isLoading: boolean; errorRender: 0 | 1 }

const initial: ErrorState = { error: null, isLoading: false, errorRender: 0 }

/** The notice on the global banner. A new one replaces it. */
export function errorReducer(state = initial, action: UnknownAction): ErrorState {
  switch (action.type) {
    case REQUEST_RESET:
      return { ...initial, isLoading: true }
    case LOGOUT_REJECTED:
    case ERROR_FOUND:
      return { ...initial, error: action.payload as Notice, errorRender: 1 }
    case LOGOUT_FULLFILLED:
    case RESET_ERROR:
      return initial
    default:
      return state
  }
}
