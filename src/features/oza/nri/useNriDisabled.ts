import { SecureStorageUtils } from '@/core/device/secureStorage'
import { NRI_DISABLED } from '@/core/device/storageKeys'
import { useSession } from '@/core/session/useSession'

/** Who put it away last, and who did before. */
type Stored = { hashedCif?: string; disabled?: boolean; others?: string[] }

const whoHides = () =>
  SecureStorageUtils.getValue(NRI_DISABLED)
    .then((text): Stored => JSON.parse(text ?? '{}') ?? {})
    .then(({ hashedCif = '', disabled, others = [] }) => (disabled === true ? [hashedCif, ...others] : others))
    .catch((): string[] => [])

/** Whether this customer has put a finished tracker away on this phone, which others may use too. */
export function useNriDisabled() {
  const { hashedCif = '' } = useSession().sessionInfo
  const keep = (disabled: boolean) =>
    void whoHides()
      .then((all) => all.filter((one) => one !== hashedCif))
      .then((others) => SecureStorageUtils.setValue(NRI_DISABLED, JSON.stringify({ hashedCif, disabled, others })))
      .catch(() => undefined)
  return {
    setNriDisabled: () => keep(true),
    setNriEnabled: () => keep(false),
    isNriDisabled: () => whoHides().then((all) => all.includes(hashedCif)),
  }
}
