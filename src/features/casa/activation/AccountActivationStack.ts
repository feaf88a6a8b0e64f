import { ROUTE_ACCOUNT_ACTIVATION_SCREEN, ROUTE_ACCOUNT_ACTIVATION_SUCESS } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { dormantAccountRoutes } from './routes'
import { AccountActivationResultScreen, AccountActivationScreen } from './screens'

export default stack(dormantAccountRoutes, {
  [ROUTE_ACCOUNT_ACTIVATION_SCREEN]: AccountActivationScreen,
  [ROUTE_ACCOUNT_ACTIVATION_SUCESS]: AccountActivationResultScreen,
})
