import * as names from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { limitErrorRoutes } from './routes'
import TransferLimitErrorScreen from './screens/TransferLimitErrorScreen'

export default stack(limitErrorRoutes, { [names.ROUTE_LIMIT_ERROR_SCREEN]: TransferLimitErrorScreen })
