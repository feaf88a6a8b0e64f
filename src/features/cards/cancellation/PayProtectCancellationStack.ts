import {
  ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT,
  ROUTE_PAYPROTECT_CANCELLATION_FAIL,
  ROUTE_PAYPROTECT_CANCELLATION_SUCCESS,
} from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { payProtectCancellationRoutes } from './routes'
import { InitialScreen, PayProtectError, PayProtectSuccess } from './screens/payProtect'

export default stack(payProtectCancellationRoutes, {
  [ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT]: InitialScreen,
  [ROUTE_PAYPROTECT_CANCELLATION_FAIL]: PayProtectError,
  [ROUTE_PAYPROTECT_CANCELLATION_SUCCESS]: PayProtectSuccess,
})
