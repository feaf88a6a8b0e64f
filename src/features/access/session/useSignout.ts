import { useDispatch } from 'react-redux'
import { setDeviceInfo } from '@/core/device/deviceActions'
import { ROUTE_REDIRECT_HANDLER } from '@/core/navigation/routeNames'
import type { Navigate } from '@/core/navigation/screenProps'
import { clearAuth } from '@/core/network/tokens'
import { sendRequest } from '@/core/state/defineRequest'
import { useAppSelector } from '@/core/state/useAppSelector'
import { signOut, signoutClear } from './signout'

const nothing = {}

/**
 * Signs the customer out. The phone drops the session at once, whatever the bank responds. `onDone` runs after the
 * response.
 */
export function useSignout(navigation?: Navigate, onDone: () => void = () => undefined) {
  const dispatch = useDispatch()
  const signout = useAppSelector((state) => state.dashboard.signout)

  return {
    signout: (goToRedirect = true) => {
      sendRequest(dispatch, signOut, undefined).then(onDone)
      clearAuth()
      dispatch(setDeviceInfo({ firstTime: false }))
      if (goToRedirect) navigation?.navigate(ROUTE_REDIRECT_HANDLER)
    },
    signoutData: signout.response ?? nothing,
    signoutLoading: signout.loading,
    signoutError: signout.error ?? nothing,
    clear: () => {
      dispatch(signoutClear())
    },
  }
}
