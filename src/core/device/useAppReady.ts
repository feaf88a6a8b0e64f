import { useState } from 'react'
import { useBiometricInfo } from './useBiometricInfo'
import { useDeviceInfo } from './useDeviceInfo'

/** `ready` as soon as the phone's data is loaded, or can't be loaded. */
export function useAppReady() {
  const biometric = useBiometricInfo()
  const device = useDeviceInfo()
  const [ready, setReady] = useState(false)
  if (!ready && biometric.ready && (device.ready || device.notAvailable)) setReady(true)
  return { ready, biometric, device }
}
