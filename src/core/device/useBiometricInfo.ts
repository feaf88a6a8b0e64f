import { useEffect, useState } from 'react'
import { useSelector } from 'react-redux'
import type { RootState } from '@/core/app/rootReducer'
import { getBiometricProfile } from './biometrics'

/** The phone's biometry, and whether the customer signs in with it. */
export function useBiometricInfo() {
  const biometrics = useSelector((state: RootState) => state.device.biometrics)
  const [ready, setReady] = useState(false)
  const [enableBiometric, setEnableBiometric] = useState(false)

  const refetch = async () => {
    const { registered, support } = await getBiometricProfile()
    setEnableBiometric(Boolean(registered))
    setReady(support !== 'NOT_READY')
  }
  useEffect(() => {
    refetch()
  }, [])

  return { ...biometrics, ready, refetch, enableBiometric, setEnableBiometric }
}
