import { useEffect, useState } from 'react'
import { getDeviceRegistrationKey } from '@/core/device/biometrics'

const NONE = 'NA'

/** The secret that this phone proves at a biometric sign-in. */
export function useDeviceRegistrationKey() {
  const [secret, setSecret] = useState('')
  useEffect(() => {
    getDeviceRegistrationKey().then(
      (key) => setSecret(key || NONE),
      () => setSecret(NONE),
    )
  }, [])
  return { secret, ready: secret !== '', error: secret === NONE }
}
