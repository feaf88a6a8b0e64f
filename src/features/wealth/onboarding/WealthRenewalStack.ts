import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { wealthRenewalRoutes } from './routes'
import CpraRenewalScreen from './screens/CpraRenewalScreen'
import WealthConfirmationScreen from './screens/WealthConfirmationScreen'
import WealthRenewalScreen from './screens/WealthRenewalScreen'

export default stack(wealthRenewalRoutes, {
  [names.ROUTE_WEALTH_RENEWAL]: WealthRenewalScreen,
  [names.ROUTE_WEALTH_CPRA_RENEWAL]: CpraRenewalScreen,
  [names.ROUTE_WEALTH_RENEWAL_CONFIRMATION]: WealthConfirmationScreen,
})
