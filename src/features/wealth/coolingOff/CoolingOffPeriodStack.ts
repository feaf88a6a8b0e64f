import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { coolingOffRoutes } from './routes'
import ConsentFormScreen from './screens/ConsentFormScreen'
import CoolingConfirmationScreen from './screens/CoolingConfirmationScreen'

export default stack(coolingOffRoutes, {
  [names.ROUTE_CONSENT_FORM]: ConsentFormScreen,
  [names.ROUTE_COOLING_CONFIRMATION]: CoolingConfirmationScreen,
})
