import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { useEffect, useEffectEvent } from 'react'
import { useDispatch, useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { setDeviceInfo } from '@/core/device/deviceActions'
import { ROUTE_REDIRECT_HANDLER } from '@/core/navigation/routeNames'
import { clearAuth } from '@/core/network/tokens'
import { signoutClear, signoutRequest } from './signout'

const nothing = {}

/** Signs the customer out. The phone forgets the session at once, whatever the bank answers; `onDone` hears of it. */
export function useSignout(
  navigation?: Pick<NavigationProp<ParamListBase>, 'navigate'>,
  onDone: () => void = () => undefined,
) {
  const dispatch = useDispatch()
  const { loading, response, error } = useSelector((state: RootState) => state.dashboard.signout)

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
