import { ROUTE_INSURANCE_POLICY_SUMMARY, ROUTE_INSURANCE_PORTFOLIO } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { insurancePortfolioRoutes } from './routes'
import { InsurancePolicySummaryScreen } from './screens/InsurancePolicySummaryScreen'
import { InsurancePortfolioScreen } from './screens/InsurancePortfolioScreen'

export default stack(insurancePortfolioRoutes, {
  [ROUTE_INSURANCE_PORTFOLIO]: InsurancePortfolioScreen,
  [ROUTE_INSURANCE_POLICY_SUMMARY]: InsurancePolicySummaryScreen,
})
