import { SecureStorageUtils } from '@/core/device/secureStorage'
import { NRI_DISABLED } from '@/core/device/storageKeys'
import { useSession } from '@/core/session/useSession'

/** The customer who changed the setting last, with its value, and the others who have hidden the tracker. */
type Stored = { hashedCif?: string; disabled?: boolean; others?: string[] }

const customersHidingIt = () =>
  SecureStorageUtils.getValue(NRI_DISABLED)
    .then((text): Stored => JSON.parse(text ?? '{}') ?? {})
    .then(({ hashedCif = '', disabled, others = [] }) => (disabled === true ? [hashedCif, ...others] : others))
    .catch((): string[] => [])

/** Whether this customer has hidden a finished tracker. Stored per customer, as several may use the phone. */
export function useNriDisabled() {
  const { hashedCif = '' } = useSession().sessionInfo
  const store = (disabled: boolean) =>
    void customersHidingIt()
      .then((all) => all.filter((one) => one !== hashedCif))
      .then((others) => SecureStorageUtils.setValue(NRI_DISABLED, JSON.stringify({ hashedCif, disabled, others })))
      .catch(() => undefined)
  return {
    setNriDisabled: () => store(true),
    setNriEnabled: () => store(false),
    isNriDisabled: () => customersHidingIt().then((all) => all.includes(hashedCif)),
  }
}
