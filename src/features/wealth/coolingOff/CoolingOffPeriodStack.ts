import { ROUTE_CONSENT_FORM, ROUTE_COOLING_CONFIRMATION } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { coolingOffRoutes } from './routes'
import { ConsentFormScreen, CoolingConfirmationScreen } from './screens'

export default stack(coolingOffRoutes, {
  [ROUTE_CONSENT_FORM]: ConsentFormScreen,
  [ROUTE_COOLING_CONFIRMATION]: CoolingConfirmationScreen,
})
