import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { insurancePortfolioRoutes } from './routes'
import InsurancePolicySummaryScreen from './screens/InsurancePolicySummaryScreen'
import InsurancePortfolioScreen from './screens/InsurancePortfolioScreen'

export default stack(insurancePortfolioRoutes, {
  [names.ROUTE_INSURANCE_PORTFOLIO]: InsurancePortfolioScreen,
  [names.ROUTE_INSURANCE_POLICY_SUMMARY]: InsurancePolicySummaryScreen,
})
