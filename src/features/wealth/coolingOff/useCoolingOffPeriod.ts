import { ActionKeys } from '@/core/session/actionKeys'
import { useEntitlement } from '@/core/session/useEntitlement'
import { useLast } from '@/core/state/useLast'
import { useRead } from '@/core/state/useRead'
import { eligibiltyOfCooling } from './state'

/** Whether the customer's cooling-off period is running. Doesn't fetch for customers who may not waive it. */
export function useCoolingOffPeriod(fetch = false) {
  const isWithheld = useEntitlement().isActionRestricted(ActionKeys.INVESTMENT_COOLING_OFFPERIOD)
  const { response, loading, error, retry } = useRead(eligibiltyOfCooling, undefined, { skip: !fetch || isWithheld })
  return { data: useLast(response), fetchCoolingOffInfo: retry, loading, error }
}
