import type { Dispatch } from 'redux'
import { errorFound } from '@/core/state/globalActions'

const post =
  (kind: 'success' | 'warning' | 'newError') =>
  (dispatch: Dispatch, message = 'Default Message', dismissable = false) => {
    dispatch(errorFound({ [kind]: true, message, dismissable }))
  }

/** Shows a short message on the banner at the top of the app. */
export const successFloatingMessage = post('success')
export const warningFloatingMessage = post('warning')
export const errorFloatingMessage = post('newError')
