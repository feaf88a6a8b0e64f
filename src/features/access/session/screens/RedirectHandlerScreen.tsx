import { useDispatch } from 'react-redux'
import { setDeviceInfo } from '@/core/device/deviceActions'
import { navWithReset } from '@/core/navigation/navigationService'
import { useOnMount } from '@/core/navigation/useOnMount'
import { requestMaintenanceCheck } from '@/core/session/maintenance'
import { requestReset } from '@/core/state/globalActions'

/** Every session ends here: it clears the customer's data and resets the navigation to the screens before sign-in. */
export default function RedirectHandlerScreen() {
  const dispatch = useDispatch()
  useOnMount(() => {
    dispatch(setDeviceInfo({ firstTime: false }))
    navWithReset()
    dispatch(requestReset())
    // The reset has dropped the status.
    dispatch(requestMaintenanceCheck())
  })
  return null
}
