import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { setDeviceInfo } from '@/core/device/deviceActions'
import { ROUTE_REDIRECT_HANDLER } from '@/core/navigation/routeNames'
import type { Navigation } from '@/core/navigation/screenProps'
import { clearAuth } from '@/core/network/tokens'
import { useAppSelector } from '@/core/state/useAppSelector'
import { signoutClear, signoutRequest } from './signout'

const nothing = {}

/** Signs the customer out. The phone forgets the session at once, whatever the bank answers; `onDone` hears of it. */
export function useSignout(navigation?: Pick<Navigation, 'navigate'>, onDone: () => void = () => undefined) {
  const dispatch = useDispatch()
  const { loading, response, error } = useAppSelector((state) => state.dashboard.signout)

  const report = useEffectEvent(onDone)
  useEffect(() => {
    if (response || error) report()
  }, [response, error])

  return {
    signout: (goToRedirect = true) => {
      dispatch(signoutRequest())
      clearAuth()
      dispatch(setDeviceInfo({ firstTime: false }))
      if (goToRedirect) navigation?.navigate(ROUTE_REDIRECT_HANDLER)
    },
    signoutData: response ?? nothing,
    signoutLoading: loading,
    signoutError: error ?? nothing,
    clear: () => {
      dispatch(signoutClear())
    },
  }
}
