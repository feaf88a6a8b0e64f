import * as names from '@/core/navigation/routeNames'
import { journey, screen } from '@/core/navigation/screens'
import type { PortfolioPolicy } from '../shared/state'

export const insurancePortfolioRoutes = journey('signedIn', () => import('./InsurancePortfolioStack'), {
  [names.ROUTE_INSURANCE_PORTFOLIO]: screen<{ claimPolicyTab?: number }>({ entry: true, needs: null, hub: true }),
  [names.ROUTE_INSURANCE_POLICY_SUMMARY]: screen<{ policy: PortfolioPolicy }>({ hub: true }),
})
