import { useState } from 'react'
import { useBiometricInfo } from './useBiometricInfo'
import { useDeviceInfo } from './useDeviceInfo'

/** Lets a screen wait until the phone has been asked; one that does not answer is not waited for. */
export function useAppReady() {
  const biometric = useBiometricInfo()
  const device = useDeviceInfo()
  const [ready, setReady] = useState(false)
  if (!ready && biometric.ready && (device.ready || device.notAvailable)) setReady(true)
  return { ready, biometric, device }
}
