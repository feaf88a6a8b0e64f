import {
  ROUTE_WEALTH_CPRA_RENEWAL,
  ROUTE_WEALTH_RENEWAL,
  ROUTE_WEALTH_RENEWAL_CONFIRMATION,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { wealthRenewalRoutes } from './routes'
import CpraQuestionnaireScreen from './screens/CpraQuestionnaireScreen'
import WealthConfirmationScreen from './screens/WealthConfirmationScreen'
import WealthRenewalScreen from './screens/WealthRenewalScreen'

export default stack(wealthRenewalRoutes, {
  [ROUTE_WEALTH_RENEWAL]: WealthRenewalScreen,
  [ROUTE_WEALTH_CPRA_RENEWAL]: CpraQuestionnaireScreen,
  [ROUTE_WEALTH_RENEWAL_CONFIRMATION]: WealthConfirmationScreen,
})
