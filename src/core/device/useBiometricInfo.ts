import { useEffect, useEffectEvent, useState } from 'react'
import { useAppSelector } from '@/core/state/useAppSelector'
import { type BiometricProfile, getBiometricProfile } from './biometrics'

/** The phone's biometry, and whether the customer signs in with it. */
export function useBiometricInfo() {
  const biometrics = useAppSelector((state) => state.device.biometrics)
  const [ready, setReady] = useState(false)
  const [enableBiometric, setEnableBiometric] = useState(false)

  const update = ({ registered, support }: BiometricProfile) => {
    setEnableBiometric(Boolean(registered))
    setReady(support !== 'NOT_READY')
  }
  const updateOnMount = useEffectEvent(update)
  useEffect(() => {
    getBiometricProfile().then((profile) => updateOnMount(profile))
  }, [])

  const refetch = () => getBiometricProfile().then(update)
  return { ...biometrics, ready, refetch, enableBiometric, setEnableBiometric }
}
