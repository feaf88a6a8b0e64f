import { useSession } from '@/core/session/useSession'
import { useRead } from '@/core/state/useRead'
import { requestBankList } from './state'

/** The banks of the customer's country. */
export function useBankList({ isSignedIn = true, skip = false } = {}) {
  const { countryCode = 'AE' } = useSession().sessionInfo
  return useRead(requestBankList, { countryCode, isSignedIn }, { skip })
}
