import { useSession } from '@/core/session/useSession'
import { useRead } from '@/core/state/useRead'
import { bankList } from './state'

/** The banks of the customer's country. */
export function useBankList({ isSignedIn = true, skip = false } = {}) {
  const { countryCode = 'AE' } = useSession().sessionInfo
  return useRead(bankList, { countryCode, isSignedIn }, { skip })
}
