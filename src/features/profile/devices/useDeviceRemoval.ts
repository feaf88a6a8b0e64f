import { useDispatch } from 'react-redux'
import { successFloatingMessage } from '@/core/components'
import { clearBiometricRegistrationKey } from '@/core/device/biometrics'
import { getDevicePublishId } from '@/core/device/deviceInfo'
import { useDeviceInfo } from '@/core/device/useDeviceInfo'
import { translate } from '@/core/i18n/texts'
import { ROUTE_MANAGE_DEVICES } from '@/core/navigation/routeNames'
import { useSession } from '@/core/session/useSession'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useOrder } from '@/core/state/useOrder'
import { clearWatchRegistrationStatus } from '@/core/state/wristWatchState'
import { unregisterDevice } from './state'
import './texts'

/** Ends a device's registration at the bank, then removes what this phone has stored about it. */
export function useDeviceRemoval(done: string) {
  const dispatch = useDispatch()
  const { sessionInfo, saveSession } = useSession()
  const thisPhone = getDevicePublishId(useDeviceInfo().deviceId ?? '')
  const { watchDeviceId } = useAppSelector((state) => state.app.watch.registrationStatus)

  const { send, waiting } = useOrder(unregisterDevice, {
    onSuccess: async (_, { deviceId }) => {
      saveSession({ ...sessionInfo, registeredDevices: sessionInfo.registeredDevices?.filter((id) => id !== deviceId) })
      if (deviceId === watchDeviceId) dispatch(clearWatchRegistrationStatus())
      if (deviceId === thisPhone) await clearBiometricRegistrationKey().catch(() => undefined)
      successFloatingMessage(dispatch, done, true)
    },
    lost: { navTo: ROUTE_MANAGE_DEVICES, btnText: translate('global.manageDevices') },
  })
  const remove = (deviceId: string) => send({ deviceId, identifier: sessionInfo.hashedCif ?? '' })
  return { thisPhone, remove, waiting }
}
