import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { wealthRenewalRoutes } from './routes'
import CpraQuestionnaireScreen from './screens/CpraQuestionnaireScreen'
import WealthConfirmationScreen from './screens/WealthConfirmationScreen'
import WealthRenewalScreen from './screens/WealthRenewalScreen'

export default stack(wealthRenewalRoutes, {
  [names.ROUTE_WEALTH_RENEWAL]: WealthRenewalScreen,
  [names.ROUTE_WEALTH_CPRA_RENEWAL]: CpraQuestionnaireScreen,
  [names.ROUTE_WEALTH_RENEWAL_CONFIRMATION]: WealthConfirmationScreen,
})
