import { ROUTE_LIMIT_ERROR_SCREEN } from '@/core/navigation/routeNames'
import { stack } from '@/core/navigation/screens'
import { limitErrorRoutes } from './routes'
import TransferLimitErrorScreen from './TransferLimitErrorScreen'

export default stack(limitErrorRoutes, { [ROUTE_LIMIT_ERROR_SCREEN]: TransferLimitErrorScreen })
