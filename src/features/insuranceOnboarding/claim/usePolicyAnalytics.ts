import { useJourneyAnalytics } from '@/core/analytics/useJourneyAnalytics'
import type { PortfolioPolicy } from '../shared/state'

/** Returns a function that adds the selected policy to all further analytics events. */
export function usePolicyAnalytics() {
  const { addEventParams } = useJourneyAnalytics()
  return ({ policyNumber, policyExpiryDate, claimSubmittedDate, vehicleModel }: PortfolioPolicy) => {
    const params = {
      policyNumber,
      policyExpiry: policyExpiryDate,
      claimReportDate: claimSubmittedDate,
      carModel: vehicleModel,
    }
    addEventParams(Object.entries(params).map(([key, value]) => ({ key, value: value ?? '' })))
  }
}
