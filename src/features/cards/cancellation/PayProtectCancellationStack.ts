import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { payProtectCancellationRoutes } from './routes'
import PayProtectError from './screens/PayProtectError'
import PayProtectInitialScreen from './screens/PayProtectInitialScreen'
import PayProtectSuccess from './screens/PayProtectSuccess'

export default stack(payProtectCancellationRoutes, {
  [names.ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT]: PayProtectInitialScreen,
  [names.ROUTE_PAYPROTECT_CANCELLATION_FAIL]: PayProtectError,
  [names.ROUTE_PAYPROTECT_CANCELLATION_SUCCESS]: PayProtectSuccess,
})
