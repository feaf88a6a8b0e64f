import './texts'
import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { payProtectCancellationRoutes } from './routes'
import PayProtectCancellationEntrypoint from './screens/PayProtectCancellationEntrypoint'
import PayProtectCancellationFail from './screens/PayProtectCancellationFail'
import PayProtectCancellationSuccess from './screens/PayProtectCancellationSuccess'

export default stack(payProtectCancellationRoutes, {
  [names.ROUTE_PAYPROTECT_CANCELLATION_ENTRYPOINT]: PayProtectCancellationEntrypoint,
  [names.ROUTE_PAYPROTECT_CANCELLATION_FAIL]: PayProtectCancellationFail,
  [names.ROUTE_PAYPROTECT_CANCELLATION_SUCCESS]: PayProtectCancellationSuccess,
})
