import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import type { PortfolioPolicy } from '../shared/state'

/** Names the policy that was pressed in the events that follow. */
export function usePolicyAnalytics() {
  const { addEventParams } = useJourneyAnalytics()
  return ({ policyNumber, policyExpiryDate, claimSubmittedDate, vehicleModel }: PortfolioPolicy) => {
    const told = {
      policyNumber,
      policyExpiry: policyExpiryDate,
      claimReportDate: claimSubmittedDate,
      carModel: vehicleModel,
    }
    addEventParams(Object.entries(told).map(([key, value]) => ({ key, value: value ?? '' })))
  }
}
