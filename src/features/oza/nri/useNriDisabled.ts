import { SecureStorageUtils } from '@/core/device/secureStorage'
import { NRI_DISABLED } from '@/core/device/storageKeys'
import { useSession } from '@/core/session/useSession'

/** Whether this customer has put a finished tracker away on this phone. */
export function useNriDisabled() {
  const { hashedCif = '' } = useSession().sessionInfo
  const keep = (disabled: boolean) =>
    void SecureStorageUtils.setValue(NRI_DISABLED, JSON.stringify({ hashedCif, disabled })).catch(() => undefined)
  return {
    setNriDisabled: () => keep(true),
    setNriEnabled: () => keep(false),
    isNriDisabled: (): Promise<boolean> =>
      SecureStorageUtils.getValue(NRI_DISABLED)
        .then((text) => JSON.parse(text ?? '{}'))
        .then((stored) => stored.disabled === true && stored.hashedCif === hashedCif)
        .catch(() => false),
  }
}
