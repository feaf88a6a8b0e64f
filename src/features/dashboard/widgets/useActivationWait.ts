import { useEffect, useState } from 'react'
import { readStoredList } from '@/core/device/readStoredList'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import { ACTIVATION_AWAITED } from '@/core/device/storageKeys'
import { useSession } from '@/core/session/useSession'

const whoWaits = () => readStoredList<string>(ACTIVATION_AWAITED)

const keep = (hashedCif: string, isWaiting: boolean) =>
  whoWaits()
    .then((all) => [...all.filter((one) => one !== hashedCif), ...(isWaiting ? [hashedCif] : [])])
    .then((waiting) => SecureStorageUtils.setValue(ACTIVATION_AWAITED, JSON.stringify(waiting)))
    .catch(() => undefined)

/**
 * Whether this customer has seen on this phone that their first account is being opened, and not yet that it is active;
 * `undefined` until the phone has said so. An old account is active too, and that is no news.
 */
export function useActivationWait() {
  const { hashedCif = '' } = useSession().sessionInfo
  const [hasWaited, setHasWaited] = useState<boolean>()
  useEffect(() => {
    whoWaits().then((all) => setHasWaited((known) => known ?? all.includes(hashedCif)))
  }, [hashedCif])
  return {
    hasWaited,
    noteWait: () => {
      setHasWaited(true)
      void keep(hashedCif, true)
    },
    /** It has been told, and stays in sight for this visit. */
    endWait: () => void keep(hashedCif, false),
  }
}
