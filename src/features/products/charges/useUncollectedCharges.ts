import { useRead } from '@/core/state/useRead'
import { uncollectedCharges } from '../state'

/** What the bank could not yet collect from an account. */
export function useUncollectedCharges({
  accountNumber,
  branch = '',
}: {
  accountNumber?: string
  branch?: string
} = {}) {
  const { response, error, retry } = useRead(uncollectedCharges, { accountNumber, branch }, { skip: !accountNumber })
  return { uncollectedChargesInfo: response, uncollectedChargesError: error, fetchUncollectedCharges: retry }
}
