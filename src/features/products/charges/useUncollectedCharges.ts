import { useAppSelector } from '@/core/state/useAppSelector'
import { useRead } from '@/core/state/useRead'
import { uncollectedCharges } from '../state'

/** What the bank could not yet collect from the account whose details are known. */
export function useUncollectedCharges() {
  const { accountNumber, branch = '' } = useAppSelector((state) => state.products.account.accountDetails.response) ?? {}
  const { response, error, retry } = useRead(uncollectedCharges, { accountNumber, branch }, { skip: !accountNumber })
  return { uncollectedChargesInfo: response, uncollectedChargesError: error, fetchUncollectedCharges: retry }
}
