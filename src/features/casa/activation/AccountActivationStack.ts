import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { dormantAccountRoutes } from './routes'
import AccountActivationResultScreen from './screens/AccountActivationResultScreen'
import AccountActivationScreen from './screens/AccountActivationScreen'

export default stack(dormantAccountRoutes, {
  [names.ROUTE_ACCOUNT_ACTIVATION_SCREEN]: AccountActivationScreen,
  [names.ROUTE_ACCOUNT_ACTIVATION_SUCESS]: AccountActivationResultScreen,
})
