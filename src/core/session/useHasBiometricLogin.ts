import { getDevicePublishId } from '@/core/device/deviceInfo'
import { useAppSelector } from '@/core/state/useAppSelector'
import { selectSessionInfo } from './useSession'

/** Whether this phone's biometric sign-in is set up for the signed-in customer, and not for somebody else. */
export function useHasBiometricLogin() {
  const { biometrics, info } = useAppSelector((state) => state.device)
  const { registeredDevices } = useAppSelector(selectSessionInfo)
  const isOwn = registeredDevices?.includes(getDevicePublishId(info.deviceId ?? '')) ?? true
  return biometrics.registered === true && isOwn
}
