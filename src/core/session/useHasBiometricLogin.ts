import { getDevicePublishId } from '@/core/device/deviceInfo'
import { useAppSelector } from '@/core/state/useAppSelector'
import { selectSessionInfo } from './useSession'

/** Whether the signed-in customer logs in by face or finger on this phone, which may be set up for somebody else. */
export function useHasBiometricLogin() {
  const { biometrics, info } = useAppSelector((state) => state.device)
  const { registeredDevices } = useAppSelector(selectSessionInfo)
  const isOwn = registeredDevices?.includes(getDevicePublishId(info.deviceId ?? '')) ?? true
  return biometrics.registered === true && isOwn
}
