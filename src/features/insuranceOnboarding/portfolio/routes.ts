import { ROUTE_INSURANCE_POLICY_SUMMARY, ROUTE_INSURANCE_PORTFOLIO } from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { PortfolioPolicy } from '../common/state'

export const insurancePortfolioRoutes = journey('signedIn', () => import('./InsurancePortfolioStack'), {
  [ROUTE_INSURANCE_PORTFOLIO]: screen<{ claimPolicyTab?: number }>({ entry: true, hub: true }),
  [ROUTE_INSURANCE_POLICY_SUMMARY]: screen<{ policy: PortfolioPolicy }>({ hub: true }),
})
