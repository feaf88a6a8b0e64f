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

/** Whether the facility is open to this person. The bank isn't asked about a customer from whom it is withheld. */
export function useWealthLombard(shouldAsk = false) {
  const borrower = useBorrower()
  const isWithheld =
    useEntitlement().isRestrictedKeys([ActionKeys.INVESTMENT_SECURE_LOAN_VIEW]) && borrower.mode === 'etb'
  const { response, loading, error, retry } = useRead(secureEligibility, borrower, { skip: !shouldAsk || isWithheld })
  return { data: response ?? {}, loading, error, fetchLombardProductInfo: retry }
}
