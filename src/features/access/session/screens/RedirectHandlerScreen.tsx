import { useDispatch } from 'react-redux'
import { setDeviceInfo } from '@/core/device/deviceActions'
import { navWithReset } from '@/core/navigation/navigationService'
import { useOnMount } from '@/core/navigation/useOnMount'
import { requestReset } from '@/core/state/globalActions'

/** Where every session ends: forgets the customer and starts the screens before sign-in anew. It draws nothing. */
export default function RedirectHandlerScreen() {
  const dispatch = useDispatch()
  useOnMount(() => {
    dispatch(setDeviceInfo({ firstTime: false }))
    navWithReset()
    dispatch(requestReset())
  })
  return null
}
