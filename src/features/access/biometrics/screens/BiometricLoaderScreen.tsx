import { getDevicePublishId } from '@/core/device/deviceInfo'
import { useAppReady } from '@/core/device/useAppReady'
import { useAppSelector } from '@/core/state/useAppSelector'
import { MAX_DEVICES_ALLOWED } from '../../shared/types'
import { BiometricSetupScreen } from '../components/BiometricSetupScreen'
import type { BiometricScreenProps } from '../usage'
import BiometricErrorScreen from './BiometricErrorScreen'

/** Offers biometric sign-in, unless the customer has registered too many other devices. */
export default function BiometricLoaderScreen(props: BiometricScreenProps) {
  const phone = useAppReady()
  const registered = useAppSelector((state) => state.auth.sessionInfo.selectedItem?.registeredDevices) ?? []
  if (!phone.ready) return null
  const thisPhone = getDevicePublishId(phone.device.deviceId ?? '')
  const others = registered.filter((id) => id !== thisPhone)
  return others.length >= MAX_DEVICES_ALLOWED ? (
    <BiometricErrorScreen {...props} />
  ) : (
    <BiometricSetupScreen {...props} {...phone} />
  )
}
