import { useEffect, useEffectEvent } from 'react'
import { useDispatch } from 'react-redux'
import { setDeviceInfo } from '@/core/device/deviceActions'
import { navWithReset } from '@/core/navigation/navigationService'
import { requestReset } from '@/core/state/globalActions'

/** Where every session ends: forgets the customer and starts the screens before sign-in anew. It draws nothing. */
export default function RedirectHandlerScreen() {
  const dispatch = useDispatch()
  const endSession = useEffectEvent(() => {
    dispatch(setDeviceInfo({ firstTime: false }))
    navWithReset()
    dispatch(requestReset())
  })
  useEffect(() => endSession(), [])
  return null
}
