import { useEffect, useState } from 'react'
import { readStoredList } from '@/core/device/readStoredList'
import { SecureStorageUtils } from '@/core/device/secureStorage'
import { ACTIVATION_AWAITED } from '@/core/device/storageKeys'
import { useSession } from '@/core/session/useSession'

const readWaits = () => readStoredList<string>(ACTIVATION_AWAITED)

const storeWait = (hashedCif: string, isWaiting: boolean) =>
  readWaits()
    .then((all) => [...all.filter((one) => one !== hashedCif), ...(isWaiting ? [hashedCif] : [])])
    .then((waiting) => SecureStorageUtils.setValue(ACTIVATION_AWAITED, JSON.stringify(waiting)))
    .catch(() => undefined)

/**
 * Whether this customer has seen on this phone that their first account is being opened, but not yet that it is active.
 * Undefined until storage has been read. Without this record, every old account would be announced as newly active.
 */
export function useActivationWait() {
  const { hashedCif = '' } = useSession().sessionInfo
  const [hasWaited, setHasWaited] = useState<boolean>()
  useEffect(() => {
    readWaits().then((all) => setHasWaited((known) => known ?? all.includes(hashedCif)))
  }, [hashedCif])
  return {
    hasWaited,
    noteWait: () => {
      setHasWaited(true)
      void storeWait(hashedCif, true)
    },
    /** The activation has been shown. The tile stays visible for this visit. */
    endWait: () => void storeWait(hashedCif, false),
  }
}
