import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { isNTBWealthJourneySelector } from '@/features/casa/onboarding/wealthBundle/state'
import { useNewAccountNumber } from '../bundle/useBundleStep'
import { type Borrower, secureEligibility } from './state'

export function useBorrower(): Borrower {
  const casaAccNo = useNewAccountNumber()
  return useAppSelector(isNTBWealthJourneySelector) ? { mode: 'ntb', casaAccNo } : { mode: 'etb' }
}

/** Whether the customer can get the facility. Doesn't fetch if the bank restricts it for this customer. */
export function useWealthLombard(shouldFetch = false) {
  const borrower = useBorrower()
  const isWithheld =
    useEntitlement().isRestrictedKeys([ActionKeys.INVESTMENT_SECURE_LOAN_VIEW]) && borrower.mode === 'etb'
  const { response, loading, error, retry } = useRead(secureEligibility, borrower, { skip: !shouldFetch || isWithheld })
  return { data: response ?? {}, loading, error, fetchLombardProductInfo: retry }
}
