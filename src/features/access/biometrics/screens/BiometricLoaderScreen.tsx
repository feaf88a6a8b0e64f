import type { NavigationProp, ParamListBase } from '@react-navigation/native'
import { getDevicePublishId } from '@/core/device/deviceInfo'
import { useAppReady } from '@/core/device/useAppReady'
import type { ApiFailure } from '@/core/state/requestState'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type BiometricVariant, MAX_DEVICES_ALLOWED } from '../../types'
import BiometricErrorScreen from './BiometricErrorScreen'
import { BiometricSetupScreen } from './BiometricSetupScreen'

export type BiometricRoute = { params?: { biometricVariant?: BiometricVariant; info?: { error?: ApiFailure } } }
type Props = { navigation: NavigationProp<ParamListBase>; route: BiometricRoute }
export type BiometricScreenProps = Props & ReturnType<typeof useAppReady>

/** Offers biometric sign-in, unless the customer uses it on too many other devices already. */
export default function BiometricLoaderScreen(props: Props) {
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
