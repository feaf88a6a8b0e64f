import { usePermissionFilter } from '@/core/session/useEntitlement'
import { useRead } from '@/core/state/useRead'
import { charityList } from './state'

/** The organisations that the customer is allowed to donate to. */
export function useCharities() {
  const { response, ...read } = useRead(charityList)
  const { filter } = usePermissionFilter()
  return { ...read, response: response && filter(response).filter(({ beneficiaries }) => beneficiaries?.length) }
}
